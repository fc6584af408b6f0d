/*
 * Stores a newly loaded ranking page and updates two screens from it: the room's leaderboard and
 * the player's rank on the match screen.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import type { PenaltyLeaderboardVO } from '#game/model/penalty/vo/PenaltyLeaderboardVO';

const { MatchScreen, PenaltyRoomScreen } = LobbySceneNotifications;

export class HandlePenaltyLeaderboardResponseCommand extends SimpleCommand<PenaltyLeaderboardVO | null> {
  execute({ body: page }: Notification<PenaltyLeaderboardVO | null>): void {
    const penalty = this.facade.retrieveProxy(PenaltyGameProxy);
    // Has to come first, because the two getters below take no page and answer from what the proxy
    // holds.
    penalty.setLeaderboard(page);
    this.sendNotification(PenaltyRoomScreen.SET_LEADERBOARD_DATA, penalty.createLeaderboardScreenData());
    this.sendNotification(MatchScreen.SET_PENALTY_RANK, penalty.getMyRank());
  }
}
