import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GroupLeaderboardViewLogic } from './GroupLeaderboardViewLogic';
import { GroupScheduleScreenViewLogic } from './GroupScheduleScreenViewLogic';

/** The tab of the groups: one group's table over its matches. */
export class GroupScreenViewLogic extends ViewLogic {
  readonly leaderboard = new GroupLeaderboardViewLogic(this.viewData.require('Leaderboard'));
  readonly schedule = new GroupScheduleScreenViewLogic(this.viewData.require('ScheduleBlock'));

  clear(): void {
    this.leaderboard.destroy();
    this.schedule.clear();
  }
}
