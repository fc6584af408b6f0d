/*
 * Stores the room leaderboard from a server response in LeaderboardProxy. Nothing is redrawn here;
 * UpdateRoomLeaderboardCommand builds the view data when it is asked to.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';
import type { LeaderboardRoomVO } from '#game/model/leaderboard/vo/LeaderboardRoomVO';

export class HandleRoomLeaderboardResponseCommand extends SimpleCommand<LeaderboardRoomVO> {
  execute({ body: room }: Notification<LeaderboardRoomVO>): void {
    this.facade.retrieveProxy(LeaderboardProxy).setLeaderboard(room);
  }
}
