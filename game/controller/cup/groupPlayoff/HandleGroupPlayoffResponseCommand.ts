/*
 * Stores the answered room, then sends its first group to the leaderboard and its playoff to the
 * cup command that handles HANDLE_GET_INFO.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { CupNotifications } from '#game/constants/cup/CupNotifications';
import { LeaderboardNotifications } from '#game/constants/leaderboard/LeaderboardNotifications';
import { GroupPlayoffProxy } from '#game/model/cup/GroupPlayoffProxy';
import type { GroupPlayoffVO } from '#game/model/cup/vo/GroupPlayoffVO';
import { createUnavailableRoom } from '#game/model/cup/vo/GroupPlayoffVO';

/** Hands the room's two halves to the models that show them. */
export class HandleGroupPlayoffResponseCommand extends SimpleCommand<GroupPlayoffVO | null> {
  execute({ body: answer }: Notification<GroupPlayoffVO | null>): void {
    // A null answer and one with no groups are treated alike: both are replaced by the unavailable
    // room.
    const room = answer?.groups.length ? answer : createUnavailableRoom();
    // Set before the notifications, so their handlers find the new room.
    this.facade.retrieveProxy(GroupPlayoffProxy).roomData = room;
    this.sendNotification(LeaderboardNotifications.HANDLE_ROOM_RESPONSE, room.groups[0]);
    this.sendNotification(CupNotifications.HANDLE_GET_INFO, room.playoff);
  }
}
