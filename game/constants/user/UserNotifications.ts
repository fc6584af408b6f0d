export const UserNotifications = {
  DELETE_ACCOUNT: 'userDeleteAccount',
  CLEAN_UP_USER_DATA: 'userCleanUpData',
  RESET_USER: 'userReset',
  HANDLE_GET_PLAYER_RESPONSE: 'userHandleGetPlayerResponse',
  PLAYER_CONFIG_RECEIVED: 'userPlayerConfigReceived',
  EDIT_DATA_CLICKED: 'userEditDataClicked',
  HANDLE_DATA_UPDATED: 'userProxyDataUpdated',
} as const;
