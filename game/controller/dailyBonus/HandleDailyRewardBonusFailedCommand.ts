import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { isPlayerBusy } from '#game/controller/ui/freeMoments';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';

/** A failed check is not worth a message: the next match screen asks again. */
export class HandleDailyRewardBonusFailedCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(DailyBonusProxy).checkInProgress = false;
    if (!isPlayerBusy()) this.sendNotification(DailyBonusNotifications.DAILY_BONUS_STEP_COMPLETED);
  }
}
