export const LeaderboardNotifications = {
  HANDLE_ROOM_RESPONSE: 'leaderboardHandleRoomResponse',
  HANDLE_GLOBAL_RESPONSE: 'leaderboardHandleGlobalResponse',
  HANDLE_GLOBAL_RANGE_DATA_RESPONSE: 'leaderboardHandleGlobalRangeDataResponse',
} as const;
