/*
 * Supplies the group table's specifics to the shared leaderboard list: two line prefabs and the
 * view that drives a line. The room's data goes straight to the inherited `setLines`.
 */
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { LeaderboardRoomLineViewVO } from '#game/model/leaderboard/vo/LeaderboardRoomLineViewVO';
import type { LeaderboardRoomViewVO } from '#game/model/leaderboard/vo/LeaderboardRoomViewVO';
import { AbstractTeamLeaderboardListViewLogic } from '#game/view/vl/leaderboard/AbstractTeamLeaderboardListViewLogic';
import { GroupLeaderboardLineViewLogic } from './GroupLeaderboardLineViewLogic';

export class GroupLeaderboardViewLogic extends AbstractTeamLeaderboardListViewLogic<LeaderboardRoomLineViewVO> {
  protected readonly _linePrefab = AssetsNames.GROUP_LEADERBOARD_LINE;
  protected override readonly _myLinePrefab = AssetsNames.GROUP_LEADERBOARD_MY_LINE;

  setData(room: LeaderboardRoomViewVO): void {
    this.setLines(room);
  }

  /**
   * The same class serves a node of either prefab, so both must contain the label paths and the
   * `Left/RiseStatus` picture that `GroupLeaderboardLineViewLogic` looks up.
   */
  protected createLineViewLogic(node: Node): GroupLeaderboardLineViewLogic {
    return new GroupLeaderboardLineViewLogic(node);
  }
}
