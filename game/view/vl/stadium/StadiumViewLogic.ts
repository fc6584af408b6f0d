import { ViewLogic } from '../core/ViewLogic';
import { Gates3DViewLogic } from './Gates3DViewLogic';

export class StadiumViewLogic extends ViewLogic {
  /** The goal that is played on. */
  readonly rightGates = new Gates3DViewLogic(this.viewData.require('ObjectsGRP/GatesRight')).init();

  /** For a scene that brings a goal of its own. */
  disableRightGates(): void {
    this.rightGates.getNode().active = false;
  }
}
