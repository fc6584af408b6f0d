/*
 * Switches the lobby's overlay to the one the player clicked, then refreshes what that overlay
 * shows. The switch itself is the same for each type, and an overlay without a branch below gets
 * nothing more.
 */
import type { Notification } from '#engine/framework/Notification';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class HandleLobbyChangeActiveScreenClickedCommand extends UserInputCommand<OverlayScreenType> {
  protected handledExecute({ body: screen }: Notification<OverlayScreenType>): void {
    this.sendNotification(LobbySceneNotifications.SET_ACTIVE_OVERLAY_SCREEN, new LobbySetActiveScreenVO(screen));
    // The store is updated on each opening by a click, and the same click counts as the entry into
    // the purchase funnel.
    if (screen === OverlayScreenType.SHOP) {
      this.sendNotification(StoreNotifications.UPDATE);
      this.sendNotification(
        MonitoringNotifications.REPORT_FUNNEL_EVENT,
        MonitoringFunnelEvent.PurchaseFlow.OPEN_STORE_CLICKED,
      );
    } else if (screen === OverlayScreenType.TEAM && this.facade.retrieveProxy(TeamProxy).isPlayerCaptain()) {
      // Done for the captain alone; another member's click on the team overlay just switches to
      // it. Expiration is updated ahead of the notification, so that the latter can take expired
      // requests into account.
      this.sendNotification(TeamRequestsNotifications.UPDATE_EXPIRATION);
      this.sendNotification(TeamRequestsNotifications.UPDATE_NOTIFICATION);
    } else if (screen === OverlayScreenType.NONE) {
      // Energy that was bought or claimed meanwhile may allow a higher stake.
      this.sendNotification(ScoreNotifications.STAMINA_SCORE_UPDATED);
    }
  }
}
