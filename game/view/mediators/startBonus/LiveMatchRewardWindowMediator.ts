/*
 * Continues MATCH_LIVE_REWARD_SCENARIO when the player accepts the live match reward, and tells
 * the reward's proxy when the window goes away.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ContestLiveRewardHandlerProxy } from '#game/model/startBonus/ContestLiveRewardHandlerProxy';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { LiveMatchRewardWindowViewLogic } from '#game/view/vl/startBonus/LiveMatchRewardWindowViewLogic';

export class LiveMatchRewardWindowMediator extends ViewLogicMediator<LiveMatchRewardWindowViewLogic> {
  static readonly NAME = MediatorNames.LIVE_MATCH_REWARD_WINDOW;

  constructor(view: LiveMatchRewardWindowViewLogic) {
    super(LiveMatchRewardWindowMediator.NAME, view);
  }

  override onRegister(): void {
    this.continueOn(LiveMatchRewardWindowViewLogic.OK_CLICKED, ScenarioNames.MATCH_LIVE_REWARD_SCENARIO);
  }

  /** A window that goes with its scene leaves the bonus to the next registration pass. */
  override onRemove(): void {
    // Runs on removal whatever the cause, so abandonClaim is also called when the window goes
    // after a click on OK.
    this.facade.retrieveProxy(ContestLiveRewardHandlerProxy).abandonClaim();
  }
}
