/*
 * Closes the open popups, registers the new scene's mediator and records the scene as the current
 * one.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import type { SceneMediator } from '#game/view/mediators/scene/SceneMediator';

export class RegisterSceneCommand extends SimpleCommand<SceneMediator> {
  execute({ body: mediator }: Notification<SceneMediator>): void {
    this.sendNotification(PopupsNotifications.CLOSE_ALL_POPUPS);
    this.facade.registerMediator(mediator);
    // RemoveCurrentSceneCommand reads this name and node back to find the mediator and the views
    // to remove.
    this.facade.retrieveProxy(CurrentSceneProxy).setCurrentScene(mediator.mediatorName, mediator.viewLogic.getNode());
  }
}
