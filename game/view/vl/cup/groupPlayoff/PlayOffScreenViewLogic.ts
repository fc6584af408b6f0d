/*
 * Lays the shared schedule screen over this view's own node, so that both work on one subtree.
 */
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GroupScheduleScreenViewLogic } from './GroupScheduleScreenViewLogic';

export class PlayOffScreenViewLogic extends ViewLogic {
  readonly scheduleController = new GroupScheduleScreenViewLogic(this.viewData);

  clear(): void {
    this.scheduleController.clear();
  }
}
