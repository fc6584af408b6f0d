/*
 * Remembers which match type's leaderboard was chosen and then opens the room. The type is stored
 * first, because OPEN carries no body and the command behind it works from what LeaderboardProxy
 * holds.
 */
import type { Notification } from '#engine/framework/Notification';
import type { MatchType } from '#game/constants/contest/MatchType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';

export class HandleLeaderboardRoomClickedCommand extends UserInputCommand<MatchType> {
  protected handledExecute({ body: type }: Notification<MatchType>): void {
    this.facade.retrieveProxy(LeaderboardProxy).roomLeaderboardType = type;
    this.sendNotification(LobbySceneNotifications.LeaderboardRoom.OPEN);
  }
}
