export const SceneNotifications = {
  REGISTER_SCENE: 'registerScene',
  ADD_SCENE_MEDIATOR: 'addSceneMediator',
  REMOVE_SCENE_MEDIATOR: 'removeSceneMediator',
  ADD_LOADING_OVERLAY: 'addLoadingOverlay',
  REMOVE_LOADING_OVERLAY: 'removeLoadingOverlay',
  REMOVE_CURRENT_SCENE: 'removeCurrentScene',
  SCENE_CHANGED: 'sceneChanged',
} as const;
