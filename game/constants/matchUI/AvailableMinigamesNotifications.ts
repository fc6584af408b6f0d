export const AvailableMinigamesNotifications = {
  UPDATE: 'availableMinigamesUpdate',
  SET_DATA: 'availableMinigamesSetData',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [AvailableMinigamesNotifications.UPDATE]: boolean;
  }
}
