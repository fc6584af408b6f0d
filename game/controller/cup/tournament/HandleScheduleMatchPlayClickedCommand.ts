/*
 * Passes a click on a match's play button on to the general match screen, which receives the match
 * id.
 */
import type { Notification } from '#engine/framework/Notification';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleScheduleMatchPlayClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: matchId }: Notification<string>): void {
    // A click without an id, or with an empty one, is dropped.
    if (matchId) this.sendNotification(LobbySceneNotifications.MatchScreen.PLAY_MATCH_CLICKED, matchId);
  }
}
