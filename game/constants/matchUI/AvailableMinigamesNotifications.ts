export const AvailableMinigamesNotifications = {
  UPDATE: 'availableMinigamesUpdate',
  SET_DATA: 'availableMinigamesSetData',
} as const;
