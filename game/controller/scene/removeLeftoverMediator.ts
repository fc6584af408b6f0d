import { facade } from '#engine/framework/Facade';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import type { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';

/** A scene change destroys nodes but unregisters nobody. Frees the name of a mediator that has outlived its node. */
export function removeLeftoverMediator(name: string): void {
  const node = facade.retrieveMediator<ViewLogicMediator>(name)?.viewLogic.getNode();
  if (!node || node.isValid) return;
  facade.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(name));
}
