import { facade } from '#engine/framework/Facade';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';

const NAME = OverlayRequests.BLOCK_SCREEN_WITH_OVERLAY;

/** The spinner goes with the last block that holds it, whoever put it up. */
export function dropUnheldOverlay(): void {
  if (!facade.hasMediator(NAME) || facade.retrieveProxy(UserInputProxy).haveScreenOverlay()) return;
  facade.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(NAME));
}
