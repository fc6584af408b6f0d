/*
 * Opens the group playoff screen for the tapped cup. One table turns the cup's type into its group
 * and playoff types, and the three proxies are set before OPEN is sent, so whatever answers it
 * reads matching types.
 */
import type { Notification } from '#engine/framework/Notification';
import { MatchType } from '#game/constants/contest/MatchType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { CupProxy } from '#game/model/cup/CupProxy';
import { GroupPlayoffProxy } from '#game/model/cup/GroupPlayoffProxy';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';

/**
 * WORLD_CUP, for example, gives WORLD_CUP_GROUP to the leaderboard and WORLD_CUP_PLAY_OFF to the
 * cup model. A cup needs an entry here to be opened.
 */
const STAGES: Partial<Record<MatchType, { groups: MatchType; playoff: MatchType }>> = {
  [MatchType.CUP]: { groups: MatchType.CUP_GROUP, playoff: MatchType.CUP_PLAYOFF },
  [MatchType.WINNERS_CUP]: { groups: MatchType.WINNERS_CUP_GROUP, playoff: MatchType.WINNERS_CUP_PLAYOFF },
  [MatchType.WORLD_CUP]: { groups: MatchType.WORLD_CUP_GROUP, playoff: MatchType.WORLD_CUP_PLAY_OFF },
};

/** Turns all three models to the cup before it is asked for, so that the halves of two cups never mix. */
export class HandleGroupPlayoffOpenClickedCommand extends UserInputCommand<MatchType> {
  protected handledExecute({ body: type }: Notification<MatchType>): void {
    const stages = STAGES[type];
    // A type without stages leaves the models as they were.
    if (!stages) return;
    this.facade.retrieveProxy(GroupPlayoffProxy).type = type;
    this.facade.retrieveProxy(LeaderboardProxy).roomLeaderboardType = stages.groups;
    this.facade.retrieveProxy(CupProxy).cupType = stages.playoff;
    this.sendNotification(LobbySceneNotifications.GroupPlayoffScreen.OPEN);
  }
}
