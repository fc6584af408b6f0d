/*
 * Wraps the freshly loaded scene node in its view logic and mediator, registers it as the current
 * scene and sets the preload going. The login part of the view is told whether this is a debug
 * build and whether it runs on iOS.
 */
import type { Node } from '#engine/core/Node';
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { applySafeArea } from '#game/controller/scene/applySafeArea';
import { LoadingSceneLoginVO } from '#game/model/loading/vo/LoadingSceneLoginVO';
import { EnvironmentConfig } from '#game/platform/EnvironmentConfig';
import { PlatformUtils } from '#game/utils/PlatformUtils';
import { LoadingSceneMediator } from '#game/view/mediators/loading/LoadingSceneMediator';
import { LoadingSceneViewLogic } from '#game/view/vl/loading/LoadingSceneViewLogic';

export class RegisterLoadingSceneCommand extends SimpleCommand<Node> {
  execute({ body: scene }: Notification<Node>): void {
    const view = new LoadingSceneViewLogic(
      scene,
      new LoadingSceneLoginVO(EnvironmentConfig.debug, PlatformUtils.isIOS()),
    );
    this.sendNotification(SceneNotifications.REGISTER_SCENE, new LoadingSceneMediator(view));
    // Must follow the registration: the preload asks for the current scene's name, and requests a
    // reload of the application when that is not the loading scene.
    this.sendNotification(ApplicationNotifications.PRELOAD);
    applySafeArea(view.canvas);
  }
}
