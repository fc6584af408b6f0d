/*
 * Runs the match info window from loading to removal. The window's asset and those of its two
 * kinds of lines are loaded together, since the view is built in one step.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { MatchType } from '#game/constants/contest/MatchType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { MatchInfoWindowNotifications } from '#game/constants/matchInfo/MatchInfoWindowNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { blockWhileLoading, destroyViews } from '#game/controller/ui/windowSteps';
import { hideLoadingOverlay, pause, runScenario, send, unblockInputs } from '#game/model/actions/steps';

const SCENARIO_NAME = ScenarioNames.MATCH_INFO_WINDOW_SCENARIO;
const WINDOW = MediatorNames.MATCH_INFO_WINDOW;
const { CREATE_VIEW, SET_LOCKED } = MatchInfoWindowNotifications;

export class StartMatchInfoWindowScenarioCommand extends SimpleCommand<MatchType> {
  execute({ body: matchType }: Notification<MatchType>): void {
    // The window is created locked and gets unlocked only after it has appeared, so it cannot be
    // closed halfway through the animation. The pause at SET_LOCKED false is the time the window
    // stays open; once the scenario continues, the window disappears and its views are destroyed,
    // in that order.
    runScenario({
      name: SCENARIO_NAME,
      beforeLoad: blockWhileLoading(SCENARIO_NAME),
      assets: [
        AssetsNames.MATCH_INFO_DESCRIPTION_LINE,
        AssetsNames.MATCH_INFO_REWARD_LINE,
        AssetsNames.MATCH_INFO_WINDOW,
      ],
      steps: [
        hideLoadingOverlay(),
        send(CREATE_VIEW, matchType),
        send(SET_LOCKED, true),
        pause(UINotifications.PLAY_UI_WINDOW_APPEAR, WINDOW),
        unblockInputs(SCENARIO_NAME),
        pause(SET_LOCKED, false),
        pause(UINotifications.PLAY_UI_WINDOW_DISAPPEAR, WINDOW),
        destroyViews(WINDOW),
      ],
    });
  }
}
