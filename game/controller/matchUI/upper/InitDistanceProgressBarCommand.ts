/*
 * Gives the distance progress bar its full data set, whereas UpdateDistanceProgressBarCommand
 * later sends just the player's score.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DistanceProgressBarNotifications } from '#game/constants/matchUI/DistanceProgressBarNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';

export class InitDistanceProgressBarCommand extends SimpleCommand {
  execute(): void {
    const data = this.facade.retrieveProxy(ContestProxy).createDistanceProgressBarData();
    this.sendNotification(DistanceProgressBarNotifications.SET_DATA, data);
  }
}
