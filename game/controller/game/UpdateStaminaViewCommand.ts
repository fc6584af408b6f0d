/*
 * Sends the stamina bar and the time left on its countdown to the views, both read from
 * StaminaProxy.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import type { StaminaViewVO } from '#game/model/matchUI/vo/StaminaViewVO';

export class UpdateStaminaViewCommand extends SimpleCommand {
  execute(): void {
    const stamina = this.facade.retrieveProxy(StaminaProxy);
    // The bar shows the balance less the temporary decrement, while the stored balance stays as it
    // is. With 50 stamina and a decrement of 10, it shows 40.
    const bar: StaminaViewVO = {
      current: stamina.getStamina() - stamina.temporaryDecrement,
      max: stamina.maxStamina,
      regenerationValue: stamina.regenerationValue,
    };
    this.sendNotification(LowerUINotifications.SET_STAMINA_DATA, bar);
    this.sendNotification(StaminaNotifications.SET_TIMER, stamina.remainingTime);
  }
}
