/*
 * Reads the player's score from ContestProxy and passes it to the game screen as his distance;
 * UpdateDistanceScoreCommand asks for this.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';

export class UpdateMyPlayerScoreCommand extends SimpleCommand {
  execute(): void {
    const distance = this.facade.retrieveProxy(ContestProxy).getMyScore();
    this.sendNotification(LobbySceneNotifications.Game.SET_MY_PLAYER_SCORE, distance);
  }
}
