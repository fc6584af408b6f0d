/*
 * Fills the penalty reward screen with the reward that SET_DATA carries and reports the collect
 * click. The mediator itself grants nothing: the click only leaves as a notification.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { PenaltyRewardScreenViewLogic } from '#game/view/vl/penalty/room/PenaltyRewardScreenViewLogic';
import { MatchScreenPageMediator } from '../lobby/match/MatchScreenPageMediator';

/**
 * COLLECT_CLICKED here is the notification; the view's event of the same name is reached through
 * its class.
 */
const { COLLECT_CLICKED, SET_DATA } = LobbySceneNotifications.PenaltyRewardScreen;

export class PenaltyRewardScreenMediator extends MatchScreenPageMediator<PenaltyRewardScreenViewLogic> {
  override onRegister(): void {
    this.relay(PenaltyRewardScreenViewLogic.COLLECT_CLICKED, COLLECT_CLICKED);
  }

  protected override interests(): Interest[] {
    return [on(SET_DATA, (reward) => this.viewLogic.setData(reward))];
  }
}
