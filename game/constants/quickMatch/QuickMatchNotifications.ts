export const QuickMatchNotifications = {
  HANDLE_RESPONSE: 'quickMatchNotificationsHandleResponse',
  HANDLE_NEW_ANNOUNCEMENT: 'quickMatchNotificationsHandleNewAnnouncement',
  PLAYER_JOINED: 'quickMatchNotificationsPlayerJoined',
} as const;
