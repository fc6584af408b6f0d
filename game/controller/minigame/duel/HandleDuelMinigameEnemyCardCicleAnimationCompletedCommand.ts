/*
 * Starts the card battle once the enemy card's animation is over, with a view built from the duel
 * as it stands then. Without a duel nothing is sent.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DuelMinigameNotifications } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { GameProxy } from '#game/model/game/GameProxy';

export class HandleDuelMinigameEnemyCardCicleAnimationCompletedCommand extends SimpleCommand {
  execute(): void {
    const duel = this.facade.retrieveProxy(GameProxy).duelMinigame;
    if (duel) this.sendNotification(DuelMinigameNotifications.PLAY_CARD_BATTLE, duel.createView());
  }
}
