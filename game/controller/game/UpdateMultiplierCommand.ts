/*
 * Passes the selected multiplier on to the views that depend on it: the panel's selection, the
 * colour and the list of slot bonuses. The value is read once from GoProcessProxy, so these
 * notifications agree with each other.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MultiplierNotifications } from '#game/constants/game/MultiplierNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { SlotBonusUINotifications } from '#game/constants/matchUI/SlotBonusUINotifications';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { Colors } from '#game/view/Colors';

/** The body tells a change during play from the opening of the game screen, which builds its pitch afresh. */
export class UpdateMultiplierCommand extends SimpleCommand<boolean> {
  execute({ body: changed }: Notification<boolean>): void {
    const { selectedMultiplier } = this.facade.retrieveProxy(GoProcessProxy);
    this.sendNotification(LowerUINotifications.SELECT_MULTIPLIER, selectedMultiplier);
    this.sendNotification(MultiplierNotifications.MULTIPLIER_COLOR_UPDATED, Colors.Multipliers.get(selectedMultiplier));
    // The body travels on as the animation flag of UpdateSlotBonusUICommand, so a change during
    // play is animated and the opening of the screen is not.
    this.sendNotification(SlotBonusUINotifications.UPDATE, changed);
    // Skipped on opening, since the new pitch needs no separate update of its distance.
    if (changed) this.sendNotification(LobbySceneNotifications.Game.UPDATE_GAME_DISTANCE);
  }
}
