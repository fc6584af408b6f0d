import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';

const NAME = OverlayRequests.BLOCK_SCREEN_WITH_OVERLAY;

/** Undoes any number of adds. The spinner stays while a feature's own block asks for it. */
export class RemoveLoadingOverlayCommand extends SimpleCommand {
  execute(): void {
    const input = this.facade.retrieveProxy(UserInputProxy);
    input.removeBlockRequest(NAME);
    if (input.haveScreenOverlay()) return;
    this.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(NAME));
  }
}
