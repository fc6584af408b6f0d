/*
 * Decides between waiting and asking for the daily bonus, by comparing the stored reward time with
 * the current time.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import { TimeUtils } from '#game/utils/TimeUtils';

/** Asks the server only when a reward may be due. */
export class CheckDailyBonusTimeCommand extends SimpleCommand {
  execute(): void {
    const bonus = this.facade.retrieveProxy(DailyBonusProxy);
    // A check under way will set the next time itself, so a second request is avoided.
    if (bonus.checkInProgress) return;
    // An unknown time counts as 0, which is in the past, and so leads straight to a check.
    if ((bonus.nextRewardTime ?? 0) > TimeUtils.currentTime()) bonus.startTimer();
    else this.sendNotification(DailyBonusNotifications.CHECK_REWARD);
  }
}
