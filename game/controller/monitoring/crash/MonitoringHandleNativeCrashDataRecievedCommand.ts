/*
 * Reads the last stored event, sends it to the server if the body says there was a crash, and asks
 * for the stored data to be reset in either case.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { sendRequest } from '#game/model/network/requests';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';

/** After a crash, reports the last event before it. */
export class MonitoringHandleNativeCrashDataRecievedCommand extends SimpleCommand<boolean> {
  execute({ body: crashed }: Notification<boolean>): void {
    const lastEvent = this.facade.retrieveProxy(LocalStorageProxy).getObject<object>(LocalStorageKey.LAST_EVENT);
    // A missing event comes back as null and is passed on as undefined, so the crash is still
    // reported, only without a payload.
    if (crashed) sendRequest(RequestType.REPORT_NATIVE_CRASH, lastEvent ?? undefined);
    this.sendNotification(MonitoringNotifications.NATIVE_RESET_STORAGE_DATA);
  }
}
