import { Canvas } from '#engine/2d/Canvas';
import { engine } from '#engine/core/Engine';
import { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { AdaptiveCanvasComponent } from '#game/view/component/AdaptiveCanvasComponent';
import { SceneMediator } from '#game/view/mediators/scene/SceneMediator';
import { SceneViewLogic } from '#game/view/vl/scene/SceneViewLogic';
import { fetchAssets } from './engine';

/** Replaces the scene with an empty one, registered as the game's own are, and loads what every scene may show. */
export async function enterEmptyScene(name: string = MediatorNames.LOBBY_SCENE): Promise<Node> {
  const shared = [AssetsNames.POPUP_ROOT, AssetsNames.LOADING_OVERLAY, AssetsNames.MESSAGE_POPUP];
  await fetchAssets(shared);
  facade.sendNotification(PopupsNotifications.REGISTER_POPUP_ROOT);
  facade.sendNotification(SceneNotifications.REMOVE_CURRENT_SCENE);
  const [scene, canvas] = [new Node('EmptyScene'), new Node('Canvas')];
  scene.addChild(canvas);
  canvas.addComponent(Canvas);
  canvas.addComponent(AdaptiveCanvasComponent);
  for (const layer of [new Node('UIWindowContainer'), new Node('UIOverlayContainer')]) {
    canvas.addChild(layer);
    layer.addComponent(Widget, { top: 0, bottom: 0, left: 0, right: 0 });
  }
  engine.scenes.run(scene);
  facade.sendNotification(SceneNotifications.REGISTER_SCENE, new SceneMediator(name, new SceneViewLogic(scene)));
  return scene;
}

/** Whether a gated tap of that name would reach its command; without a name, whether input is free. */
export const isAllowed = (name = 'anyTap'): boolean => facade.retrieveProxy(UserInputProxy).isNotificationAllowed(name);
