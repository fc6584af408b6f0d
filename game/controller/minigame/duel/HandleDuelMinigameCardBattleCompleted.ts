/*
 * Follows the end of the card battle with two notifications: the outcome, shown from a fresh view
 * of the duel model, and then the reward animation, fed from the shared minigame state.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DuelMinigameNotifications } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';

export class HandleDuelMinigameCardBattleCompleted extends SimpleCommand {
  execute(): void {
    const duel = this.facade.retrieveProxy(GameProxy).duelMinigame;
    // Only this notification depends on a duel; the reward animation is sent either way.
    if (duel) this.sendNotification(DuelMinigameNotifications.PLAY_DUEL, duel.createView());
    const { reward: rewards } = this.facade.retrieveProxy(GameActionProxy).minigame;
    this.sendNotification(DuelMinigameNotifications.PLAY_REWARD_ANIMATION, { rewards });
  }
}
