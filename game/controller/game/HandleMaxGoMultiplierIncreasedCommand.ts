/*
 * Announces a raised maximum multiplier with an animation. The value is read from the
 * GoProcessProxy, which must hold the new maximum before this runs.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';

export class HandleMaxGoMultiplierIncreasedCommand extends SimpleCommand {
  execute(): void {
    const { maxAvailableMultiplier } = this.facade.retrieveProxy(GoProcessProxy);
    this.sendNotification(LowerUINotifications.SHOW_MAX_MULTIPLIER_INCREASED_ANIMATION, maxAvailableMultiplier);
  }
}
