import { facade } from '#engine/framework/Facade';
import type { RewardListId } from '#game/constants/flyingIcon/RewardListId';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { sendIf, waitForEach } from '#game/model/actions/steps';
import { flyReward } from '#game/model/flyingIcon/flyReward';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { LobbyMatchScreenMediator } from '#game/view/mediators/lobby/matchScreen/LobbyMatchScreenMediator';

const matchScreen = () => facade.retrieveMediator(LobbyMatchScreenMediator);

/** Whether a field stands or is on its way, so that nothing may start another. */
export function isGameUnderWay(): boolean {
  const actions = facade.retrieveProxy(ModelActionsProxy);
  const loads = [ScenarioNames.PENALTY_BOT_LOADING_SCENARIO, ScenarioNames.PENALTY_LOAD_GAME_SCENARIO];
  return facade.hasMediator(MediatorNames.PENALTY_GAME) || loads.some((name) => actions.hasAction(name));
}

/** Each opening binds the back button once more, so a room that shows is left as it is. */
export const showRoom = (): ModelAction =>
  sendIf(() => !matchScreen()?.viewLogic.penatlyRoomController.active, LobbySceneNotifications.PenaltyRoomScreen.OPEN);

/** Flies all rewards at once from a page's list, and waits until they have landed. */
export const flyRewards = (rewards: readonly GoodsRewardVO[], scenarioName: string, list: RewardListId): ModelAction =>
  waitForEach(rewards.map((reward) => flyReward(reward, scenarioName, matchScreen, list)));
