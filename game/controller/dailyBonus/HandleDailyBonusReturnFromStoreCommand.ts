/*
 * Brings the player from the shop back to the waiting daily bonus game.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';

/** Wherever the player wanted to go from the shop, the game that waited comes first. */
export class HandleDailyBonusReturnFromStoreCommand extends SimpleCommand {
  execute(): void {
    // Gold may have been bought in the meantime, so the price is refreshed before the window is
    // shown again.
    this.sendNotification(DailyBonusNotifications.UPDATE_RESHOOT_COST);
    this.sendNotification(DailyBonusNotifications.UPDATE_UI_STATE, true);
    // The hook is removed before the overlay changes, otherwise closing it could set off this
    // return a second time.
    this.sendNotification(LobbySceneNotifications.SET_ON_OVERLAY_SCREEN_CHANGE_NOTIFICATION, null);
    this.sendNotification(LobbySceneNotifications.SET_ACTIVE_OVERLAY_SCREEN, new LobbySetActiveScreenVO(null, true));
  }
}
