/*
 * Fits the shared team leaderboard list to a room by naming the prefab of a line and building the
 * view logic around each line's node. The setLines and updateState that the room's screen calls
 * are inherited.
 */
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { LeaderboardRoomLineViewVO } from '#game/model/leaderboard/vo/LeaderboardRoomLineViewVO';
import { AbstractTeamLeaderboardListViewLogic } from '#game/view/vl/leaderboard/AbstractTeamLeaderboardListViewLogic';
import { LeaderboardRoomLineViewLogic } from './LeaderboardRoomLineViewLogic';

export class LeaderboardRoomViewLogic extends AbstractTeamLeaderboardListViewLogic<LeaderboardRoomLineViewVO> {
  protected readonly _linePrefab = AssetsNames.LEADERBOARD_LINE;

  protected createLineViewLogic(node: Node): LeaderboardRoomLineViewLogic {
    return new LeaderboardRoomLineViewLogic(node);
  }
}
