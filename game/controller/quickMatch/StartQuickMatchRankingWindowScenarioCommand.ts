/*
 * Runs the scenario of the ranking window, from loading its assets to the step that holds it open
 * until continued. The player lines are loaded together with the window, so they are at hand when
 * the ranking is drawn.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { QuickMatchRankingWindowNotifications } from '#game/constants/quickMatch/QuickMatchRankingWindowNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { blockWhileLoading, showUntilContinued } from '#game/controller/ui/windowSteps';
import { hideLoadingOverlay, runScenario, send } from '#game/model/actions/steps';

export class StartQuickMatchRankingWindowScenarioCommand extends SimpleCommand {
  execute(): void {
    // The window's create command uses this same scenario name, and it instantiates the window at
    // once, so CREATE_VIEW must not come before the assets.
    const name = ScenarioNames.QUICK_MATCH_RANKING_WINDOW_SCENARIO;
    runScenario({
      name,
      beforeLoad: blockWhileLoading(name),
      assets: [
        AssetsNames.QUICK_MATCH_WINDOW,
        AssetsNames.QUICK_MATCH_WINDOW_PLAYER_LINE,
        AssetsNames.QUICK_MATCH_WINDOW_MY_PLAYER_LINE,
      ],
      steps: [
        hideLoadingOverlay(),
        send(QuickMatchRankingWindowNotifications.CREATE_VIEW),
        showUntilContinued(name, MediatorNames.QUICK_MATCH_RANKING_WINDOW),
      ],
    });
  }
}
