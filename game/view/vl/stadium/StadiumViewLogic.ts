import { ViewLogic } from '../core/ViewLogic';

export class StadiumViewLogic extends ViewLogic {
  private readonly rightGates = this.viewData.require('ObjectsGRP/GatesRight');

  /** For a scene that brings a goal of its own. */
  disableRightGates(): void {
    this.rightGates.active = false;
  }
}
