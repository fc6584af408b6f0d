/*
 * Builds the XP, energy, gold and shield counters from ScoreProxy and sends them on together. The
 * notification brings no balances, so a change must be stored before UPDATE_VIEW_SCORE is sent.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { ScoreViewVO } from '#game/model/score/vo/ScoreViewVO';

export class UpdateViewScoreCommand extends SimpleCommand {
  execute(): void {
    const score = this.facade.retrieveProxy(ScoreProxy);
    const counters = [
      score.createXpCounter(),
      score.createEnergyCounter(),
      score.createGoldCounter(),
      score.createShieldCounter(),
    ];
    this.sendNotification(ScoreNotifications.UPDATE_SCORE_MEDIATOR, new ScoreViewVO(counters));
  }
}
