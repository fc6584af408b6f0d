/*
 * Names the league room response and types its body, which may be null instead of a room.
 */
import type { LeagueRoomResponseVO } from '#game/model/league/vo/LeagueRoomResponseVO';

export const LeagueNotifications = {
  HANDLE_ROOM_INFO_RESPONSE: 'leagueHandleRoomInfoResponse',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [LeagueNotifications.HANDLE_ROOM_INFO_RESPONSE]: LeagueRoomResponseVO | null;
  }
}
