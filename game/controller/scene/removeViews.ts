import { facade } from '#engine/framework/Facade';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';

/** Removes those of a closing scene's mediators that are registered. Their nodes go with the scene. */
export function removeViews(mediatorNames: readonly string[]): void {
  for (const name of mediatorNames) {
    facade.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(name, false));
  }
}
