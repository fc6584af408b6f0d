/*
 * Names the notifications for registering scenes, adding and removing their mediators, and showing
 * the loading overlay, and types the bodies of five of them.
 */
import type { Color } from '#engine/math/Color';
import type { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import type { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import type { SceneMediator } from '#game/view/mediators/scene/SceneMediator';

export const SceneNotifications = {
  REGISTER_SCENE: 'registerScene',
  ADD_SCENE_MEDIATOR: 'addSceneMediator',
  REMOVE_SCENE_MEDIATOR: 'removeSceneMediator',
  ADD_LOADING_OVERLAY: 'addLoadingOverlay',
  REMOVE_LOADING_OVERLAY: 'removeLoadingOverlay',
  REMOVE_CURRENT_SCENE: 'removeCurrentScene',
  SCENE_CHANGED: 'sceneChanged',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [SceneNotifications.REGISTER_SCENE]: SceneMediator;
    [SceneNotifications.ADD_SCENE_MEDIATOR]: ViewLogicMediator;
    /**
     * Removal takes its own VO, not the mediator that adding takes, so the two bodies are not
     * interchangeable.
     */
    [SceneNotifications.REMOVE_SCENE_MEDIATOR]: RemoveSceneMediatorVO;
    /**
     * The colour may be undefined, so the handler has to manage without one.
     */
    [SceneNotifications.ADD_LOADING_OVERLAY]: Color | undefined;
    [SceneNotifications.SCENE_CHANGED]: string;
  }
}
