/*
 * Binds the loading notifications to their commands, which together walk the player from an empty
 * loading scene to the lobby. Registering the scene starts the preload, whose end opens the login
 * screen or starts the login scenario. A completed server login runs the after-login scenario,
 * then comes the nickname stage, and the check after it ends in team selection or in
 * LOADING_COMPLETED, which loads the lobby. The commands hand over to each other by notification
 * alone, so a missing row would stop the walk at that stage.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { LoginNotifications } from '#game/constants/login/LoginNotifications';
import { HandleAfterLoginLoadingStageCompletedCommand } from './HandleAfterLoginLoadingStageCompletedCommand';
import { HandleApplicationPreloadCompletedCommand } from './HandleApplicationPreloadCompletedCommand';
import { HandleLoadingBackgroundSlideCompletedCommand } from './HandleLoadingBackgroundSlideCompletedCommand';
import { HandleLoadingCompletedCommand } from './HandleLoadingCompletedCommand';
import { HandleLoadingInvalidVersionButtonClickedCommand } from './HandleLoadingInvalidVersionButtonClickedCommand';
import { HandleLoadingProgressUpdatedCommand } from './HandleLoadingProgressUpdatedCommand';
import { HandleLoadingSceneClosedCommand } from './HandleLoadingSceneClosedCommand';
import { HandleLoginCompletedCommand } from './HandleLoginCompletedCommand';
import { HandleNicknameCheckStageCompletedCommand } from './HandleNicknameCheckStageCompletedCommand';
import { LoadingSceneSlideBackgroundCommand } from './LoadingSceneSlideBackgroundCommand';
import { LoadLoadingSceneCommand } from './LoadLoadingSceneCommand';
import { PreloadApplicationCommand } from './PreloadApplicationCommand';
import { RegisterLoadingSceneCommand } from './RegisterLoadingSceneCommand';
import { StartLoginScenarioCommand } from './StartLoginScenarioCommand';

/**
 * The background slide runs beside this walk. A progress update that reaches the registered
 * percentage fires SLIDE_BACKGROUND, which starts the animation, and BACKGROUND_SLIDE_COMPLETED
 * then continues the scenario that may be paused for it at the end of the preload.
 */
export const loadingCommands: CommandList = [
  [LoadingSceneNotifications.LOAD_SCENE, LoadLoadingSceneCommand],
  [LoadingSceneNotifications.REGISTER_SCENE, RegisterLoadingSceneCommand],
  [LoadingSceneNotifications.SCENE_CLOSED, HandleLoadingSceneClosedCommand],
  [LoadingSceneNotifications.SLIDE_BACKGROUND, LoadingSceneSlideBackgroundCommand],
  [LoadingSceneNotifications.BACKGROUND_SLIDE_COMPLETED, HandleLoadingBackgroundSlideCompletedCommand],
  [LoadingSceneNotifications.LOADING_PROGRESS_UPDATED, HandleLoadingProgressUpdatedCommand],
  [LoadingSceneNotifications.INVALID_VERSION_BUTTON_CLICKED, HandleLoadingInvalidVersionButtonClickedCommand],
  [ApplicationNotifications.PRELOAD, PreloadApplicationCommand],
  [ApplicationNotifications.PRELOAD_COMPLETED, HandleApplicationPreloadCompletedCommand],
  [ApplicationNotifications.START_LOGIN_SCENARIO, StartLoginScenarioCommand],
  [ApplicationNotifications.LOADING_COMPLETED, HandleLoadingCompletedCommand],
  [ApplicationNotifications.AFTER_LOGIN_LOADING_STAGE_COMPLETED, HandleAfterLoginLoadingStageCompletedCommand],
  [ApplicationNotifications.NICKNAME_CHECK_LOADING_CHECK_COMPETED, HandleNicknameCheckStageCompletedCommand],
  [LoginNotifications.SERVER_LOGIN_COMPLETED, HandleLoginCompletedCommand],
];
