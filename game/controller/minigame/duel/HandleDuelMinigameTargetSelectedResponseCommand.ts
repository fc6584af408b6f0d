/*
 * Takes in the answer to the picked card: book credits the reward and the level-up, while show
 * stores the outcome in the minigame state and the duel model and then reveals the enemy's card.
 */
import { DuelMinigameNotifications } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import type { DuelMinigameResultVO } from '#game/model/minigame/duel/vo/DuelMinigameResultVO';
import { creditClaim } from '../../score/creditClaim';
import { MinigameAnswerCommand } from '../MinigameAnswerCommand';

type Answer = DuelMinigameResultVO | null;

/** An empty answer counts as a lost duel without a reward, or the carousel would never stop. */
export class HandleDuelMinigameTargetSelectedResponseCommand extends MinigameAnswerCommand<Answer> {
  protected override book(answer: Answer): void {
    creditClaim(answer?.reward ?? [], { levelUp: answer?.levelUpInfo });
  }

  protected override show(answer: Answer): void {
    const { minigame } = this.facade.retrieveProxy(GameActionProxy);
    // Stored before the check for a duel, because the reward icons and the hand-back at the
    // scenario's end read them from here.
    minigame.reward = answer?.reward ?? [];
    minigame.earnedShot = answer?.gateShot;
    const duel = this.facade.retrieveProxy(GameProxy).duelMinigame;
    if (!duel) return;
    // An empty answer leaves the model as it is, but SET_ENEMY_CARD still goes out and keeps the
    // animations going.
    if (answer) duel.decide(answer.success, answer.opponentChoice);
    this.sendNotification(DuelMinigameNotifications.SET_ENEMY_CARD, duel.enemyCard);
  }
}
