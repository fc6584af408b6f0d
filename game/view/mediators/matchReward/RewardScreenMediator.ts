/*
 * Hands reward data to a reward screen and reports the collect click back as a MatchScreen
 * notification.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { AbstractRewardScreenViewLogic } from '../../vl/matchReward/AbstractRewardScreenViewLogic';
import { MatchScreenPageMediator } from '../lobby/match/MatchScreenPageMediator';

const { MatchScreen } = LobbySceneNotifications;

/** Serves either of the two reward screens. */
export class RewardScreenMediator extends MatchScreenPageMediator<AbstractRewardScreenViewLogic> {
  override onRegister(): void {
    // The event constant comes from the abstract view class, so one relay covers both screens.
    this.relay(AbstractRewardScreenViewLogic.COLLECT_CLICKED, MatchScreen.REWARD_COLLECT_CLICKED);
  }

  protected override interests(): Interest[] {
    // This list replaces the parent's interests; nothing inherited is added to it.
    return [on(MatchScreen.SET_REWARD, (reward) => this.viewLogic.setData(reward))];
  }
}
