/*
 * Gives the shared leaderboard code what is special to the penalty ranking: two row prefabs, one
 * of them for the player's own line, and the class that drives a row.
 */
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { LeaderboardPenaltyLineViewVO } from '#game/model/penalty/vo/LeaderboardPenaltyViewVO';
import { AbstractLeaderboardViewLogic } from '#game/view/vl/leaderboard/AbstractLeaderboardViewLogic';
import { LeaderboardPenaltyLineViewLogic } from './LeaderboardPenaltyLineViewLogic';

export class LeaderboardPenaltyViewLogic extends AbstractLeaderboardViewLogic<LeaderboardPenaltyLineViewVO> {
  protected readonly _linePrefab = AssetsNames.PENALTY_LEADERBOARD_LINE;
  protected override readonly _myLinePrefab = AssetsNames.PENALTY_LEADERBOARD_LINE_MY;

  /**
   * Gets only the node, with no word of the prefab behind it.
   */
  protected createLineViewLogic(node: Node): LeaderboardPenaltyLineViewLogic {
    return new LeaderboardPenaltyLineViewLogic(node);
  }
}
