/*
 * Sends the player's present score to the distance progress bar as its new value, leaving the rest
 * of the bar's data alone.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DistanceProgressBarNotifications } from '#game/constants/matchUI/DistanceProgressBarNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';

export class UpdateDistanceProgressBarCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(
      DistanceProgressBarNotifications.SET_VALUE,
      this.facade.retrieveProxy(ContestProxy).getMyScore(),
    );
  }
}
