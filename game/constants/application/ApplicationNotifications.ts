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
