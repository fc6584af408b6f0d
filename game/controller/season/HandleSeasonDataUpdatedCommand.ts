/*
 * Passes a change of season data on as two updates without a body, so the data must be stored
 * beforehand.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';

/** Redraws the two screens that show the season. */
export class HandleSeasonDataUpdatedCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(LobbySceneNotifications.MatchScreen.UPDATE);
    this.sendNotification(LobbySceneNotifications.PlayerScreen.UPDATE);
  }
}
