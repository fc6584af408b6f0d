/*
 * Names the responses of the room and global leaderboards and types their bodies. A room arrives
 * whole, while both global responses may lack fields.
 */
import type { GlobalLeaderboardVO } from '#game/model/leaderboard/vo/GlobalLeaderboardVO';
import type { LeaderboardRoomVO } from '#game/model/leaderboard/vo/LeaderboardRoomVO';

export const LeaderboardNotifications = {
  HANDLE_ROOM_RESPONSE: 'leaderboardHandleRoomResponse',
  HANDLE_GLOBAL_RESPONSE: 'leaderboardHandleGlobalResponse',
  HANDLE_GLOBAL_RANGE_DATA_RESPONSE: 'leaderboardHandleGlobalRangeDataResponse',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [LeaderboardNotifications.HANDLE_ROOM_RESPONSE]: LeaderboardRoomVO;
    /**
     * Same type as the full response below; only the name tells them apart.
     */
    [LeaderboardNotifications.HANDLE_GLOBAL_RANGE_DATA_RESPONSE]: Partial<GlobalLeaderboardVO>;
    [LeaderboardNotifications.HANDLE_GLOBAL_RESPONSE]: Partial<GlobalLeaderboardVO>;
  }
}
