/*
 * Takes in the server's answer to the daily bonus check once the lobby is free. A due day starts
 * the bonus scenario; otherwise the lobby moves on to its next step, and the timer is set for the
 * next reward. The proxy keeps the period, the next reward time and the flag that holds back
 * further checks.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { isInMatch, waitForFreeLobby } from '#game/controller/ui/freeMoments';
import { call, runScenario } from '#game/model/actions/steps';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import type { DailyBonusCheckResponseVO } from '#game/model/dailyBonus/vo/DailyBonusCheckResponseVO';
import type { DailyBonusDayVO } from '#game/model/dailyBonus/vo/DailyBonusDayVO';
import { isScreenShown } from '../lobby/isScreenShown';

/** The last available day, unless a later one has been collected. */
function findDueDay(period: readonly DailyBonusDayVO[]): number | undefined {
  // Searching from the end finds the latest day that has been touched. With day 0 collected and
  // day 1 available the result is 1; with both collected it is undefined, as it is when no day is
  // either.
  const index = period.findLastIndex(({ collected, available }) => collected || available);
  return index < 0 || period[index].collected ? undefined : index;
}

export class HandleDailyBonusCheckCompletedCommand extends SimpleCommand<DailyBonusCheckResponseVO | null> {
  execute({ body: answer }: Notification<DailyBonusCheckResponseVO | null>): void {
    // The wait can be long, so the state of the game is looked at afterwards, inside the handler,
    // and not here.
    runScenario({ steps: [waitForFreeLobby(), call(() => this.handle(answer))] });
  }

  private handle(answer: DailyBonusCheckResponseVO | null): void {
    const bonus = this.facade.retrieveProxy(DailyBonusProxy);
    if (isInMatch()) {
      // With the time forgotten, the next match screen asks again.
      bonus.cleanUp();
      return;
    }
    // Without an answer the stored period and time stay as they were, and the lobby still has to
    // move on.
    if (!answer) {
      bonus.checkInProgress = false;
      this.sendNotification(DailyBonusNotifications.DAILY_BONUS_STEP_COMPLETED);
      return;
    }
    bonus.bonusPeriod = answer.period;
    bonus.nextRewardTime = answer.nextRewardTs;
    const dayId = findDueDay(answer.period);
    // Day 0 is a valid result, hence the comparison with undefined. The progress flag is left
    // alone here, so that no timed check cuts in on the scenario.
    if (dayId !== undefined) {
      bonus.currentDayId = dayId;
      this.sendNotification(DailyBonusNotifications.START_SCENARIO);
      return;
    }
    bonus.checkInProgress = false;
    // Away from the match screen neither the timer nor the next lobby step is started; the stored
    // reward time remains for a later check.
    if (!isScreenShown(MediatorNames.LOBBY_MATCH_SCREEN)) return;
    bonus.startTimer();
    this.sendNotification(DailyBonusNotifications.DAILY_BONUS_STEP_COMPLETED);
  }
}
