/*
 * Handles a shot at a target: stores the choice, locks the targets, claims the prize and plays the
 * strike.
 */
import type { Notification } from '#engine/framework/Notification';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import { UserInputCommand } from '../core/UserInputCommand';

/** The ball flies while the server answers. */
export class HandleDailyBonusCollectClickedCommand extends UserInputCommand<number> {
  protected handledExecute({ body: target }: Notification<number>): void {
    // The claim takes the target from the proxy and not from a notification, so it must be stored
    // before CLAIM_BONUS is sent.
    this.facade.retrieveProxy(DailyBonusProxy).selectedId = target;
    // Locking comes before the claim, so a second target can't be picked during the shot.
    this.sendNotification(DailyBonusNotifications.SET_TARGETS_LOCKED, true);
    this.sendNotification(DailyBonusNotifications.CLAIM_BONUS);
    this.sendNotification(DailyBonusNotifications.PLAY_STRIKE, target);
  }
}
