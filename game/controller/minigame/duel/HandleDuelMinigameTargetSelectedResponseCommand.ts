import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DuelMinigameNotifications } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { applyMinigameReward } from '#game/controller/minigame/minigameSteps';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import type { DuelMinigameResultVO } from '#game/model/minigame/duel/vo/DuelMinigameResultVO';

/** An empty answer counts as a lost duel without a reward, or the carousel would never stop. */
export class HandleDuelMinigameTargetSelectedResponseCommand extends SimpleCommand<DuelMinigameResultVO | null> {
  execute({ body: answer }: Notification<DuelMinigameResultVO | null>): void {
    this.facade.retrieveProxy(GameActionProxy).actionSuccess = answer?.success ?? false;
    applyMinigameReward(answer?.reward, answer ?? {});
    const duel = this.facade.retrieveProxy(GameProxy).duelMinigame;
    if (!duel) return;
    if (answer) duel.decide(answer.success, answer.opponentChoice);
    this.sendNotification(DuelMinigameNotifications.SET_ENEMY_CARD, duel.enemyCard);
  }
}
