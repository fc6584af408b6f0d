/*
 * Puts a new stadium into the scene: asks for the removal of the old view, instantiates the prefab
 * and passes a mediator for it to the scene.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { StadiumNotifications } from '#game/constants/stadium/StadiumNotifications';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { StadiumMediator } from '#game/view/mediators/stadium/StadiumMediator';
import { StadiumViewLogic } from '#game/view/vl/stadium/StadiumViewLogic';

export class CreateStadiumViewCommand extends SimpleCommand {
  execute(): void {
    // One that still stands holds the mediator's name, and the new one could never be removed.
    this.sendNotification(StadiumNotifications.REMOVE_VIEW);
    // The prefab may be absent, and then no mediator is added. The removal has been requested by
    // that time.
    const node = this.facade.retrieveProxy(AssetsLoaderProxy).getPrefab(AssetsNames.STADIUM)?.instantiate();
    if (!node) return;
    this.sendNotification(SceneNotifications.ADD_SCENE_MEDIATOR, new StadiumMediator(new StadiumViewLogic(node)));
  }
}
