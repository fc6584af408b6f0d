/*
 * Fetches a newly created reshoot price from the proxy and sends it on as the new cost, leaving
 * the calculation to the model.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';

export class UpdateDailyBonusReshootPriceCommand extends SimpleCommand {
  execute(): void {
    const price = this.facade.retrieveProxy(DailyBonusProxy).createReshootPrice();
    this.sendNotification(DailyBonusNotifications.SET_RESHOOT_COST, price);
  }
}
