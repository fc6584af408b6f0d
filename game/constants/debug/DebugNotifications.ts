export const DebugNotifications = {
  REPORT_LOG: 'debugNotificationsReportLog',
} as const;
