/*
 * Turns one lobby tap into three notifications in a fixed order: open the room page, open its
 * leaderboard, then load the ranking.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UserInputCommand } from '../core/UserInputCommand';

const { OPEN, OPEN_LEADERBOARD, UPDATE_LEADERBOARD } = LobbySceneNotifications.PenaltyRoomScreen;

export class HandleLobbyPenaltyLeaderboardClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    for (const name of [OPEN, OPEN_LEADERBOARD, UPDATE_LEADERBOARD]) this.sendNotification(name);
  }
}
