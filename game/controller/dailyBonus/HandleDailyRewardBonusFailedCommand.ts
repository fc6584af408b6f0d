import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';

/** A failed check is not worth a message: the next match screen asks again. */
export class HandleDailyRewardBonusFailedCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(DailyBonusProxy).checkInProgress = false;
    this.sendNotification(DailyBonusNotifications.DAILY_BONUS_STEP_COMPLETED);
  }
}
