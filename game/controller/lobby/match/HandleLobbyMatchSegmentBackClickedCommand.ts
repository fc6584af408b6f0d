/*
 * Leads back from the segments of a match to the match list; the current match id in ContestProxy
 * is left as it is.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleLobbyMatchSegmentBackClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(LobbySceneNotifications.MatchScreen.SET_ACTIVE_SCREEN, MatchScreenType.MATCH_LIST);
  }
}
