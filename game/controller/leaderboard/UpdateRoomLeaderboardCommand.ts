/*
 * Builds the view data of the room leaderboard from LeaderboardProxy and sends it to the view.
 * OpenLeaderboardRoomCommand triggers it before the page is shown.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';

export class UpdateRoomLeaderboardCommand extends SimpleCommand {
  execute(): void {
    const room = this.facade.retrieveProxy(LeaderboardProxy).createRoomView();
    this.sendNotification(LobbySceneNotifications.LeaderboardRoom.SET_DATA, room);
  }
}
