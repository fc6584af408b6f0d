/*
 * Takes the player from the sale window to the gold tab of the shop, then lets the window's
 * scenario go on. Nothing is bought here: the player still has to pick a product in the shop.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { StoreTabType } from '#game/constants/store/StoreTabType';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';

export class HandleSaleWindowBuyClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(
      LobbySceneNotifications.SET_ACTIVE_OVERLAY_SCREEN,
      new LobbySetActiveScreenVO(OverlayScreenType.SHOP),
    );
    this.sendNotification(StoreNotifications.SET_ACTIVE_TAB, StoreTabType.GOLD);
    // Continues the scenario that waits on the window; without this it would stay paused although
    // the shop has been requested.
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.SALE_WINDOW_SCENARIO);
  }
}
