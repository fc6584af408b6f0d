/*
 * Pairs each scene notification with the command that handles it. REGISTER_SCENE records a scene
 * as current, and REMOVE_CURRENT_SCENE takes it down, sending REMOVE_SCENE_MEDIATOR for views left
 * inside it and REMOVE_LOADING_OVERLAY for the spinner. Helpers such as removeViews reach their
 * command only by notification, so they depend on these entries.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { AddLoadingOverlayCommand } from './AddLoadingOverlayCommand';
import { AddSceneMediatorCommand } from './AddSceneMediatorCommand';
import { HandleSceneChangedCommand } from './HandleSceneChangedCommand';
import { RegisterSceneCommand } from './RegisterSceneCommand';
import { RemoveCurrentSceneCommand } from './RemoveCurrentSceneCommand';
import { RemoveLoadingOverlayCommand } from './RemoveLoadingOverlayCommand';
import { RemoveSceneMediatorCommand } from './RemoveSceneMediatorCommand';

export const sceneCommands: CommandList = [
  [SceneNotifications.REGISTER_SCENE, RegisterSceneCommand],
  [SceneNotifications.ADD_SCENE_MEDIATOR, AddSceneMediatorCommand],
  [SceneNotifications.REMOVE_SCENE_MEDIATOR, RemoveSceneMediatorCommand],
  [SceneNotifications.ADD_LOADING_OVERLAY, AddLoadingOverlayCommand],
  [SceneNotifications.REMOVE_LOADING_OVERLAY, RemoveLoadingOverlayCommand],
  [SceneNotifications.REMOVE_CURRENT_SCENE, RemoveCurrentSceneCommand],
  [SceneNotifications.SCENE_CHANGED, HandleSceneChangedCommand],
];
