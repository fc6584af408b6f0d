/*
 * Keeps a fetched group table in the room data, so it can be found by name later, and passes it to
 * the leaderboard handler. If no room is held, the answer is dropped.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LeaderboardNotifications } from '#game/constants/leaderboard/LeaderboardNotifications';
import { GroupPlayoffProxy } from '#game/model/cup/GroupPlayoffProxy';
import type { LeaderboardRoomVO } from '#game/model/leaderboard/vo/LeaderboardRoomVO';

export class HandleGroupPlayoffGroupResponseCommand extends SimpleCommand<LeaderboardRoomVO> {
  execute({ body: table }: Notification<LeaderboardRoomVO>): void {
    const room = this.facade.retrieveProxy(GroupPlayoffProxy).roomData;
    if (!room) return;
    room.groups.push(table);
    this.sendNotification(LeaderboardNotifications.HANDLE_ROOM_RESPONSE, table);
  }
}
