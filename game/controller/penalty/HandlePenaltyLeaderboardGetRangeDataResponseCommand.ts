/*
 * Has the penalty proxy turn a loaded slice of the ranking into view lines and sends them to the
 * room screen.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import type { PenaltyLeaderboardVO } from '#game/model/penalty/vo/PenaltyLeaderboardVO';

export class HandlePenaltyLeaderboardGetRangeDataResponseCommand extends SimpleCommand<PenaltyLeaderboardVO | null> {
  execute({ body: range }: Notification<PenaltyLeaderboardVO | null>): void {
    // A null range is not held back: the proxy converts it like any other, and SET_RANGE_DATA goes
    // out either way.
    const lines = this.facade.retrieveProxy(PenaltyGameProxy).createLeaderboardView(range);
    this.sendNotification(LobbySceneNotifications.PenaltyRoomScreen.SET_RANGE_DATA, lines);
  }
}
