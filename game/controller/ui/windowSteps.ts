import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { blockInputs, pause, type Steps, send, showLoadingOverlay, unblockInputs } from '#game/model/actions/steps';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { ClaimWindowModelAction } from '#game/model/ui/ClaimWindowModelAction';
import { UIProxy } from '#game/model/ui/UIProxy';

/** As its first step, makes a scenario a window's: a second start is refused, and it ends with its scene. */
export const claimWindow = (scenarioName: string): ModelAction => new ClaimWindowModelAction(scenarioName);

/** What the scenario of a window does before its prefab is loaded. */
export const blockWhileLoading = (scenarioName: string): Steps => [
  claimWindow(scenarioName),
  blockInputs(scenarioName),
  showLoadingOverlay(),
];

/** Frees the views and destroys their nodes. */
export const destroyViews = (...mediatorNames: string[]): Steps =>
  mediatorNames.map((name) => send(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(name)));

/** A registered window appears, takes taps until its scenario is continued, and goes. */
export const showUntilContinued = (scenarioName: string, mediatorName: string): Steps => [
  pause(UINotifications.PLAY_UI_WINDOW_APPEAR, mediatorName),
  unblockInputs(scenarioName),
  pause(),
  pause(UINotifications.PLAY_UI_WINDOW_DISAPPEAR, mediatorName),
  destroyViews(mediatorName),
];

/** If the prefab has failed to load, no window will ever continue the scenario: it ends here. */
export function instantiateWindow(prefabName: string, scenarioName: string): Node | undefined {
  const prefab = facade.retrieveProxy(AssetsLoaderProxy).getPrefab(prefabName);
  if (prefab) return prefab.instantiate();
  facade.sendNotification(ScenarioNotifications.STOP_SCENARIO_BY_NAME, scenarioName);
  return undefined;
}

/** The windows of a closing scene continue nobody any more. Only the team wizard waits for the next scene. */
export function endWindowScenarios(): void {
  const actions = facade.retrieveProxy(ModelActionsProxy);
  const { windowScenarios } = facade.retrieveProxy(UIProxy);
  for (const name of windowScenarios) {
    if (name !== ScenarioNames.TEAM_CREATION && actions.findWaiting(name)) actions.removeAction(name);
  }
  windowScenarios.clear();
}
