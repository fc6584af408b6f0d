/*
 * Holds the row of days and the match list side by side without linking them. The owner has to
 * listen for the chosen day on one and give its matches to the other.
 */
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GroupScheduleDaySelectionViewLogic } from './GroupScheduleDaySelectionViewLogic';
import { GroupScheduleMatchListViewLogic } from './GroupScheduleMatchListViewLogic';

/** A row of days over the matches of the chosen one. */
export class GroupScheduleScreenViewLogic extends ViewLogic {
  readonly dayListController = new GroupScheduleDaySelectionViewLogic(this.viewData.require('ScheduleDates'));
  readonly matchListController = new GroupScheduleMatchListViewLogic(this.viewData.require('MatchScrollView'));

  clear(): void {
    this.dayListController.clear();
    this.matchListController.clear();
  }
}
