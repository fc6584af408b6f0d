export const StaminaNotifications = {
  UPDATE_VIEW: 'staminaUpdateView',
  TIMER_UPDATED: 'staminaTimerUpdated',
  SET_TIMER: 'staminaSetTimer',
} as const;
