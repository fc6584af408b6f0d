/*
 * Forwards to the crash service when the platform has one and does nothing otherwise. Construction
 * already asks whether reports are enabled and logs the answer, while the check of the last
 * session turns its outcome into notifications.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ProxyNames } from '#game/constants/ProxyNames';
import { platform } from '#game/platform/Platform';

/** The link to the phone's crash reporter. Start-up does not register it. */
export class AppCenterProxy extends ModelProxy {
  static readonly NAME = ProxyNames.APP_CENTER;

  constructor() {
    super(AppCenterProxy.NAME);
    this.checkCrashesEnabled();
  }

  checkCrashesEnabled(): void {
    platform.services.crashes
      ?.isEnabled()
      .then((enabled) => console.log(`Crash reports enabled: ${enabled}`), console.error);
  }

  generateTestCrash(): void {
    platform.services.crashes?.generateTestCrash();
  }

  checkCrashedInLastSession(): void {
    // A failed query sends the reset notification instead. As both handlers go to one then, an
    // error thrown while sending the first does not trigger the second.
    platform.services.crashes?.hasCrashedInLastSession().then(
      (crashed) => this.sendNotification(MonitoringNotifications.NATIVE_CRASH_DATA_RECIEVED, crashed),
      () => this.sendNotification(MonitoringNotifications.NATIVE_RESET_STORAGE_DATA),
    );
  }
}
