import type { CommandList } from '#engine/framework/SimpleCommand';
import { PushNotificationNotifications } from '#game/constants/monitoring/PushNotificationNotifications';
import { InitPushNotificationCommand } from './InitPushNotificationCommand';
import { UnsubscribePushNotificationCommand } from './UnsubscribePushNotificationCommand';

/** The other commands of this folder depend on the launch, and are registered by `StartupCommand`. */
export const pushNotificationCommands: CommandList = [
  [PushNotificationNotifications.INIT, InitPushNotificationCommand],
  [PushNotificationNotifications.UNSUBSCRIBE, UnsubscribePushNotificationCommand],
];
