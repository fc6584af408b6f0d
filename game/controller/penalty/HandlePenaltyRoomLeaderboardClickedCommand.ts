/*
 * Opens the leaderboard from inside the penalty room and then loads its data. Unlike the lobby's
 * button, it sends no OPEN first.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UserInputCommand } from '../core/UserInputCommand';

export class HandlePenaltyRoomLeaderboardClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(LobbySceneNotifications.PenaltyRoomScreen.OPEN_LEADERBOARD);
    this.sendNotification(LobbySceneNotifications.PenaltyRoomScreen.UPDATE_LEADERBOARD);
  }
}
