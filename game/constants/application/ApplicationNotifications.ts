/*
 * Names the notifications of the game's start, login and reload, and ties three of them to the
 * type of their body. The constants give the strings, and the merged interface uses those same
 * strings as keys. In boot.ts a spy on the facade compares a notification's name with
 * RELOAD_APPLICATION.
 */
import type { NetworkError } from '#game/model/network/NetworkError';
import type { UserDataVO } from '#game/model/user/vo/UserDataVO';

export const ApplicationNotifications = {
  STARTUP: 'applicationStartup',
  PRELOAD: 'applicationPreload',
  PRELOAD_COMPLETED: 'applicationPreloadCompleted',
  START_LOGIN_SCENARIO: 'applicationStartLoginScenario',
  LOADING_COMPLETED: 'applicationLoadingCompleted',
  LOGIN_REQUEST_RECEIVED: 'loginRequestReceived',
  LOGIN_REQUEST_FAILED: 'loginRequestFailed',
  APPLICATION_TIMED_OUT: 'applicationTimedOut',
  APPLICATION_RESUME_FROM_BACKGROUND: 'applicationResumeFromBackground',
  RELOAD_APPLICATION: 'applicationReload',
  AFTER_LOGIN_LOADING_STAGE_COMPLETED: 'applicationAfterLoginLoadingStageCompleted',
  NICKNAME_CHECK_LOADING_CHECK_COMPETED: 'applicationNicknameCheckLoadingStageCompleted',
} as const;

/**
 * Merges into the engine's own interface. The computed keys need literal types, which `as const`
 * above provides; with plain `string` values they would not compile.
 */
declare module '#engine/framework/Notification' {
  interface Bodies {
    [ApplicationNotifications.START_LOGIN_SCENARIO]: boolean;
    [ApplicationNotifications.LOGIN_REQUEST_RECEIVED]: UserDataVO;
    [ApplicationNotifications.LOGIN_REQUEST_FAILED]: NetworkError;
  }
}
