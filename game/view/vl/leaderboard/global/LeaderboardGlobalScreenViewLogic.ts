/*
 * Ties a list of teams to a page of the match screen, whose base refreshes the list on each
 * setState.
 */
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { AbstractLeaderboardScreenViewLogic } from '#game/view/vl/leaderboard/AbstractLeaderboardScreenViewLogic';
import { LeaderboardGlobalViewLogic } from './LeaderboardGlobalViewLogic';

/** The ranking of all teams. */
export class LeaderboardGlobalScreenViewLogic extends AbstractLeaderboardScreenViewLogic {
  readonly type = MatchScreenType.LEADERBOARD_GLOBAL;
  /**
   * Built on the page's own node, which must therefore contain the "ScrollView".
   */
  readonly leaderboard = new LeaderboardGlobalViewLogic(this.viewData);
}
