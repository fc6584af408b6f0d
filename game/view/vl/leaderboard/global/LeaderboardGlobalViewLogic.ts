/*
 * Supplies the prefab and the line class for a list whose scrolling, paging and pooling are
 * inherited.
 */
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { LeaderboardGlobalLineViewVO } from '#game/model/leaderboard/vo/LeaderboardGlobalLineViewVO';
import { AbstractTeamLeaderboardListViewLogic } from '#game/view/vl/leaderboard/AbstractTeamLeaderboardListViewLogic';
import { LeaderboardGlobalLineViewLogic } from './LeaderboardGlobalLineViewLogic';

export class LeaderboardGlobalViewLogic extends AbstractTeamLeaderboardListViewLogic<LeaderboardGlobalLineViewVO> {
  /**
   * Read when the first line is created, not in the base constructor, where this field is not set
   * yet.
   */
  protected readonly _linePrefab = AssetsNames.LEADERBOARD_GLOBAL_LINE;

  protected createLineViewLogic(node: Node): LeaderboardGlobalLineViewLogic {
    return new LeaderboardGlobalLineViewLogic(node);
  }
}
