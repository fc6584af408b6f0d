/**
 * Names the debug log event and types its body as text.
 */
export const DebugNotifications = {
  REPORT_LOG: 'debugNotificationsReportLog',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [DebugNotifications.REPORT_LOG]: string;
  }
}
