export const MessagePopupNotifications = {
  OPEN: 'loadMessagePopup',
  LOADED: 'messagePopupLoadCompleted',
} as const;
