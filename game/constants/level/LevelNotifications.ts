export const LevelNotifications = {
  START_LEVEL_UP_SCENARIO: 'levelStartLevelUpScenario',
  OPEN_LEVEL_UP_WINDOW: 'levelOpenLevelUpWindow',
  WINDOW_OK_CLICKED: 'levelUpWindowOkClicked',
  HANDLE_LEVEL_UP_DATA: 'levelUpHandleData',
  CHECK_LEVEL_UP: 'levelCheckLevelUp',
  WINDOW_PLAY_DISAPPEARANCE: 'levelUpWindowPlayDisappearance',
} as const;
