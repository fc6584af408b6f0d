import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { request, runScenario, send } from '#game/model/actions/steps';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

/** The server does the refilling, so the end of the countdown only asks it for the news. */
export class HandleStaminaTimerUpdatedCommand extends SimpleCommand<number> {
  execute({ body: remainingTime }: Notification<number>): void {
    if (remainingTime <= 0) this.refill();
    this.sendNotification(StaminaNotifications.SET_TIMER, remainingTime);
  }

  private refill(): void {
    // The server hears of a tutorial module only at its end: its balances would take back what has been won so far.
    if (this.facade.retrieveProxy(TutorialProxy).isTutorialActive) {
      this.facade.retrieveProxy(StaminaProxy).updateTimer();
      return;
    }
    runScenario({
      steps: [
        request(RequestType.GET_PLAYER_INFO),
        request(RequestType.GET_SCORE),
        send(StaminaNotifications.UPDATE_VIEW),
      ],
    });
  }
}
