export const CupNotifications = {
  HANDLE_GET_INFO: 'cupHandleGetInfo',
  HANDLE_GET_INFO_ERROR: 'cupHandleGetInfoError',
} as const;
