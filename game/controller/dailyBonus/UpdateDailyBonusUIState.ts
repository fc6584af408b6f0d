/*
 * Switches between the daily bonus game and the lobby with a single boolean. The lobby's UI gets
 * the opposite value, while the UI window and the nodes of the stadium and the minigame follow it.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import type { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';

/** Shows either the running game or the lobby. */
export class UpdateDailyBonusUIState extends SimpleCommand<boolean> {
  execute({ body: visible }: Notification<boolean>): void {
    this.sendNotification(LobbySceneNotifications.SET_UI_ACTIVE, !visible);
    this.sendNotification(visible ? UINotifications.SHOW_UI_WINDOW : UINotifications.HIDE_UI_WINDOW);
    for (const name of [MediatorNames.STADIUM, MediatorNames.DAILY_BONUS_MINIGAME]) {
      // A view that does not exist, or has no node yet, is passed over.
      const node = this.facade.retrieveMediator<ViewLogicMediator>(name)?.viewLogic.getNode();
      if (node) node.active = visible;
    }
  }
}
