/*
 * Passes the online figure of the stored room on to the room screen.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';

export class UpdatePenaltyOnlineCommand extends SimpleCommand {
  execute(): void {
    const room = this.facade.retrieveProxy(PenaltyGameProxy).getRoomData();
    // With no room stored nothing is sent, not even a zero.
    if (room) this.sendNotification(LobbySceneNotifications.PenaltyRoomScreen.SET_ONLINE_DATA, room.online);
  }
}
