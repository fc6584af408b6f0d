/*
 * Names the steps of a level-up, from the check to the window, and types three of them.
 */
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';

export const LevelNotifications = {
  START_LEVEL_UP_SCENARIO: 'levelStartLevelUpScenario',
  OPEN_LEVEL_UP_WINDOW: 'levelOpenLevelUpWindow',
  WINDOW_OK_CLICKED: 'levelUpWindowOkClicked',
  HANDLE_LEVEL_UP_DATA: 'levelUpHandleData',
  CHECK_LEVEL_UP: 'levelCheckLevelUp',
  WINDOW_PLAY_DISAPPEARANCE: 'levelUpWindowPlayDisappearance',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [LevelNotifications.START_LEVEL_UP_SCENARIO]: string | undefined;
    [LevelNotifications.CHECK_LEVEL_UP]: string | undefined;
    /**
     * Null and undefined both fit the type, so a test with === null alone lets undefined through.
     */
    [LevelNotifications.HANDLE_LEVEL_UP_DATA]: LevelUpResponseVO | null | undefined;
  }
}
