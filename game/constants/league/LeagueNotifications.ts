export const LeagueNotifications = {
  HANDLE_ROOM_INFO_RESPONSE: 'leagueHandleRoomInfoResponse',
} as const;
