import { ModelProxy } from '#engine/framework/ModelProxy';
import { PushNotificationType } from '#game/constants/monitoring/PushNotificationType';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { Messaging } from '#game/platform/OutsideServices';
import { platform } from '#game/platform/Platform';

/** The device's subscriptions to push topics. Start-up does not register it, so no build subscribes yet. */
export class PushNotificationProxy extends ModelProxy {
  static readonly NAME = ProxyNames.PUSH_NOTIFICATION;

  /** Whoever has it can push to this device: it is never logged. */
  token: string | undefined;

  constructor() {
    super(PushNotificationProxy.NAME);
  }

  init(): Promise<void> {
    return this.withMessaging(async (messaging) => {
      if (!(await messaging.hasPermission())) await messaging.requestPermission();
      this.token = await messaging.getToken();
      for (const topic of Object.values(PushNotificationType)) await messaging.subscribe(topic);
    });
  }

  unsubscribe(): Promise<void> {
    return this.withMessaging(async (messaging) => {
      for (const topic of Object.values(PushNotificationType)) await messaging.unsubscribe(topic);
    });
  }

  private async withMessaging(work: (messaging: Messaging) => Promise<void>): Promise<void> {
    const { messaging } = platform.services;
    if (messaging) await work(messaging).catch((error) => console.error('Push topics:', error));
  }
}
