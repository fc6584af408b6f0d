import { facade } from '#engine/framework/Facade';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { sendIf } from '#game/model/actions/steps';
import { LobbyMatchScreenMediator } from '#game/view/mediators/lobby/match/LobbyMatchScreenMediator';

const LOADS = [ScenarioNames.PENALTY_BOT_LOADING_SCENARIO, ScenarioNames.PENALTY_LOAD_GAME_SCENARIO];

const matchScreen = () => facade.retrieveMediator(LobbyMatchScreenMediator);

/** Whether a field stands or is on its way, so that nothing may start another. */
export const isGameUnderWay = (): boolean =>
  facade.hasMediator(MediatorNames.PENALTY_GAME) ||
  LOADS.some((name) => facade.retrieveProxy(ModelActionsProxy).hasAction(name));

/** Each opening binds the back button once more, so a room that shows is left as it is. */
export const showRoom = (): ModelAction =>
  sendIf(() => !matchScreen()?.viewLogic.penatlyRoomController.active, LobbySceneNotifications.PenaltyRoomScreen.OPEN);
