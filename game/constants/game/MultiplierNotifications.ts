export const MultiplierNotifications = {
  UPDATE: 'multiplierUpdate',
  MULTIPLIER_COLOR_UPDATED: 'multiplierColorUpdated',
} as const;
