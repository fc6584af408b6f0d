import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { UserNotifications } from '#game/constants/user/UserNotifications';
import { sendRequest } from '#game/model/network/requests';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';

/** What leads this device to its account. */
const ACCOUNT_KEYS = [
  LocalStorageKey.GUEST_AUTH_TOKEN,
  LocalStorageKey.CUSTOM_LOGIN_TOKEN,
  LocalStorageKey.LAST_LOGIN_PLATFORM,
  LocalStorageKey.MONITORING_GUID,
  LocalStorageKey.USER_STATUS,
];

export class DeleteAccountCommand extends SimpleCommand {
  execute(): void {
    const restoreKeys = this.rememberKeys();
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.ACCOUNT_DELETED,
    );
    this.sendNotification(MonitoringNotifications.RESET);
    this.sendNotification(UserNotifications.CLEAN_UP_USER_DATA);
    this.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST);
    sendRequest(RequestType.DELETE_ACCOUNT, undefined, (_, error) => (error ? restoreKeys() : this.startOver()));
  }

  /** An account that the server failed to delete lives on, and without these keys nobody could reach it again. */
  private rememberKeys(): () => void {
    const storage = this.facade.retrieveProxy(LocalStorageProxy);
    const entries = ACCOUNT_KEYS.map((key) => [key, storage.get(key)] as const);
    return () => {
      for (const [key, value] of entries) if (value !== null) storage.set(key, value);
    };
  }

  private startOver(): void {
    this.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST);
    this.sendNotification(ApplicationNotifications.RELOAD_APPLICATION);
  }
}
