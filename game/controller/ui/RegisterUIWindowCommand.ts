/*
 * Registers a window's mediator, adds its node to the scene and then announces the window by its
 * mediator name. The body may be the mediator alone or a value object that also gives a window
 * type.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { CreateUIWindowVO } from '#game/model/ui/CreateUIWindowVO';
import { RegisterUIWindowVO } from '#game/model/ui/RegisterUIWindowVO';
import type { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';

type Body = ViewLogicMediator | RegisterUIWindowVO | undefined;

export class RegisterUIWindowCommand extends SimpleCommand<Body> {
  execute({ body }: Notification<Body>): void {
    const { mediator, type } = body instanceof RegisterUIWindowVO ? body : { mediator: body, type: undefined };
    // An empty body, or one without a mediator, is ignored.
    if (!mediator) return;
    const { mediatorName, viewLogic } = mediator;
    const node = viewLogic.getNode();
    const holder = this.facade.retrieveMediator<ViewLogicMediator>(mediatorName);
    // Only a different node counts as a second window. The same node under its own name passes and
    // is registered again.
    if (holder && holder.viewLogic.getNode() !== node) {
      // Nobody could close a second window under a name that is taken.
      viewLogic.free();
      node.destroy();
      return;
    }
    this.facade.registerMediator(mediator);
    this.sendNotification(UINotifications.ADD_UI_WINDOW_TO_SCENE, new CreateUIWindowVO(node, type));
    // Sent last, so listeners find the mediator registered and the window already handed to the
    // scene.
    this.sendNotification(UINotifications.UI_CREATED, mediatorName);
  }
}
