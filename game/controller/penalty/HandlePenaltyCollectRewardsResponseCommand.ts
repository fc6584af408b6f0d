/*
 * Credits a collected room reward, clears the penalty model and starts the scenario that shows the
 * prize.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import type { PenaltyCollectRewardResponseVO } from '#game/model/penalty/vo/PenaltyCollectRewardResponseVO';
import { creditClaim } from '../score/creditClaim';

const { GoldenBoot, MatchScreen, PenaltyRewardScreen } = LobbySceneNotifications;

export class HandlePenaltyCollectRewardsResponseCommand extends SimpleCommand<PenaltyCollectRewardResponseVO> {
  execute({ body: answer }: Notification<PenaltyCollectRewardResponseVO>): void {
    const penalty = this.facade.retrieveProxy(PenaltyGameProxy);
    // Taken before clear(), because the id is still needed afterwards for the contest list.
    const room = penalty.getRoomData();
    creditClaim(answer.reward, answer);
    penalty.clear();
    // Without a room there is no id to remove, but the reward is still credited and shown.
    if (room) this.sendNotification(MatchScreen.REMOVE_CONTEST_FROM_LIST, room.id);
    this.sendNotification(GoldenBoot.UPDATE_NOTIFICATION_ICON_COUNT);
    // The whole answer travels on, as the scenario reads the place as well as the reward.
    this.sendNotification(PenaltyRewardScreen.START_REWARD_SCENARIO, answer);
  }
}
