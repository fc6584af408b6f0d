/**
 * Names the stamina events; both timer events carry a bare number, while UPDATE_VIEW has no body
 * entry.
 */
export const StaminaNotifications = {
  UPDATE_VIEW: 'staminaUpdateView',
  TIMER_UPDATED: 'staminaTimerUpdated',
  SET_TIMER: 'staminaSetTimer',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [StaminaNotifications.TIMER_UPDATED]: number;
    [StaminaNotifications.SET_TIMER]: number;
  }
}
