import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { blockInputs, pause, type Steps, send, unblockInputs } from '#game/model/actions/steps';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';

/** What the scenario of a window does before its prefab is loaded. */
export const blockWhileLoading = (scenarioName: string): Steps => [
  blockInputs(scenarioName),
  send(SceneNotifications.ADD_LOADING_OVERLAY),
];

/** A registered window appears, takes taps until its scenario is continued, and goes. */
export const showUntilContinued = (scenarioName: string, mediatorName: string): Steps => [
  pause(UINotifications.PLAY_UI_WINDOW_APPEAR, mediatorName),
  unblockInputs(scenarioName),
  pause(),
  pause(UINotifications.PLAY_UI_WINDOW_DISAPPEAR, mediatorName),
  send(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(mediatorName)),
];

/** If the prefab has failed to load, no window will ever continue the scenario: it ends here, with its block. */
export function instantiateWindow(prefabName: string, scenarioName: string): Node | undefined {
  const prefab = facade.retrieveProxy(AssetsLoaderProxy).getPrefab(prefabName);
  if (prefab) return prefab.instantiate();
  facade.sendNotification(ScenarioNotifications.STOP_SCENARIO_BY_NAME, scenarioName);
  facade.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, scenarioName);
  return undefined;
}
