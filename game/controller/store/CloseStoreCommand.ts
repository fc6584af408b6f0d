/*
 * Asks for the store to be taken off the scene by sending its mediator's name in a
 * RemoveSceneMediatorVO; it removes nothing itself.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MediatorNames } from '#game/constants/MediatorNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';

export class CloseStoreCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(MediatorNames.STORE));
  }
}
