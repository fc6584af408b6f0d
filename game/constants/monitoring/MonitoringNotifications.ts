/*
 * Message names for analytics and crash monitoring, with body types for three of them. Funnel
 * events travel as one string, which leaves room for composed names, whereas general events are
 * limited to the members of an enum.
 */
import type { MonitoringGeneralEvent } from '#game/constants/monitoring/MonitoringGeneralEvent';

export const MonitoringNotifications = {
  REPORT_FUNNEL_EVENT: 'monitoringReportFunnelEvent',
  REPORT_FUNNEL_ERROR: 'monitoringReportFunnelError',
  HANDLE_RETURNING_USER: 'monitoringHandleReturningUser',
  REPORT_GENERAL_EVENTS: 'monitoringReportGeneralEvent',
  RESET: 'monitoringReset',
  REGISTER_NEW_USER_COMMANDS: 'monitoringRegisterNewUserCommands',
  NATIVE_CHECK_LAST_SESSION_CRASH: 'monitoringNativeCheckLastSessionCrash',
  NATIVE_CRASH_DATA_RECIEVED: 'monitoringNativeCrashDataRecieved',
  NATIVE_RESET_STORAGE_DATA: 'monitoringResetStorageData',
  APPLICATION_LAUNCH: 'monitoringApplicationLaunch',
  APPLICATION_HALF_LOADED: 'monitoringApplicationHalfLoaded',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * Takes an array, so a single milestone must be wrapped, as in
     * `[MonitoringGeneralEvent.DEMO_COMPLETED]`.
     */
    [MonitoringNotifications.REPORT_GENERAL_EVENTS]: MonitoringGeneralEvent[];
    [MonitoringNotifications.REPORT_FUNNEL_EVENT]: string;
    [MonitoringNotifications.NATIVE_CRASH_DATA_RECIEVED]: boolean;
  }
}
