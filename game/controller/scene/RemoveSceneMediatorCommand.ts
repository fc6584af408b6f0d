import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UINotifications } from '#game/constants/ui/UINotifications';
import type { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import type { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';

/** Closes any window or view by its mediator's name. */
export class RemoveSceneMediatorCommand extends SimpleCommand<RemoveSceneMediatorVO> {
  execute({ body: { name, freeView, destroyView } }: Notification<RemoveSceneMediatorVO>): void {
    const mediator = this.facade.retrieveMediator<ViewLogicMediator>(name);
    if (!mediator) return;
    try {
      if (freeView) mediator.viewLogic.free();
      if (destroyView) mediator.viewLogic.getNode().destroy();
    } finally {
      // A view that an error has left broken would otherwise stop every reload.
      this.facade.removeMediator(name);
    }
    this.sendNotification(UINotifications.UI_REMOVED, name);
  }
}
