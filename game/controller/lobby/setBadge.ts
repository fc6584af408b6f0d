import { facade } from '#engine/framework/Facade';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import type { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import type { LobbyButtonNotificationVO } from '#game/model/lobby/vo/LobbyButtonNotificationVO';

/** Shows a count on a button of the navigation bar; 0 hides it. */
export function setBadge(buttonType: OverlayScreenType, count: number): void {
  const badge: LobbyButtonNotificationVO = { buttonType, count };
  facade.sendNotification(LobbySceneNotifications.UPDATE_NAVIGATION_BAR_NOTIFICATION, badge);
}
