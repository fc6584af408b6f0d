/*
 * Registers a mediator and attaches its node to the root of the current scene.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import type { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';

/** Shows a view above everything in the current scene. */
export class AddSceneMediatorCommand extends SimpleCommand<ViewLogicMediator> {
  execute({ body: mediator }: Notification<ViewLogicMediator>): void {
    const scene = this.facade.retrieveProxy(CurrentSceneProxy).getCurrentSceneNode();
    // With no scene the mediator stays unregistered, so a later check by name does not take it for
    // a view on screen.
    if (!scene) return;
    this.facade.registerMediator(mediator);
    scene.addChild(mediator.viewLogic.getNode());
  }
}
