import { facade } from '#engine/framework/Facade';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { onlyIf, pause } from '#game/model/actions/steps';

const TURN = ScenarioNames.GO_REWARD_SCENARIO;

/** A turn that has stopped for its minigame goes on, and the tutorial waits for its end. Without one, nothing waits. */
export const finishParkedTurn = (): ModelAction =>
  onlyIf(
    () => facade.retrieveProxy(ModelActionsProxy).findWaiting(TURN) !== undefined,
    [pause(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, TURN)],
  );
