/*
 * Cuts a running gate shot short. It removes the shot's scenario, releases its assets and runs a
 * short scenario in its place, which closes the view if it was open and then resumes the two
 * reward scenarios.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ScenarioModelAction } from '#game/model/actions/ScenarioModelAction';
import { call, hideLoadingOverlay, runScenario, send } from '#game/model/actions/steps';
import { GameProxy } from '#game/model/game/GameProxy';
import { settleCounters } from '../minigameSteps';
import { closingSteps } from './closingSteps';

const SCENARIO = ScenarioNames.GATE_SHOT_SCENARIO;

/** Ends a gate shot wherever it stands, because time is over. */
export class TerminateGateShotScenarioCommand extends SimpleCommand {
  execute(): void {
    const actions = this.facade.retrieveProxy(ModelActionsProxy);
    const scenario = actions.getAction(SCENARIO);
    // With no such scenario there is no shot to end, and nothing is touched.
    if (!(scenario instanceof ScenarioModelAction)) return;
    // Removed before the new steps start, so that the old ones cannot go on beside them.
    actions.removeAction(SCENARIO);
    scenario.releaseAssets();
    // A goal that was kept for the closing flight would be announced after some later minigame.
    this.facade.retrieveProxy(GameProxy).myLastGoal = undefined;
    // Time can run out while the assets still load. There is no window then, so the closing steps
    // and the counters are left out and only the overlay has to go.
    const isOpen = this.facade.hasMediator(MediatorNames.GATE_SHOT_WINDOW);
    runScenario({
      steps: [
        hideLoadingOverlay(),
        isOpen && [closingSteps(), call(settleCounters)],
        send(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.GO_REWARD_SCENARIO),
        send(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.NEWS_REWARD_SCENARIO),
      ],
    });
  }
}
