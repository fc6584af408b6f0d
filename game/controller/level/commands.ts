/*
 * Binds the level-up notifications to the commands that answer them, one command class for each.
 * Senders such as showLateLevelUp and showLevelUpWhenFree know just the notification, so a flow
 * reaches its command through this table, and a notification without a row here starts none of
 * them.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { CheckLevelUpCommand } from './CheckLevelUpCommand';
import { HandleLevelUpDataCommand } from './HandleLevelUpDataCommand';
import { HandleLevelUpPopupOkClickedCommand } from './HandleLevelUpPopupOkClickedCommand';
import { OpenLevelUpWindowCommand } from './OpenLevelUpWindowCommand';
import { StartLevelUpScenarioCommand } from './StartLevelUpScenarioCommand';

export const levelCommands: CommandList = [
  [LevelNotifications.START_LEVEL_UP_SCENARIO, StartLevelUpScenarioCommand],
  [LevelNotifications.OPEN_LEVEL_UP_WINDOW, OpenLevelUpWindowCommand],
  [LevelNotifications.WINDOW_OK_CLICKED, HandleLevelUpPopupOkClickedCommand],
  [LevelNotifications.HANDLE_LEVEL_UP_DATA, HandleLevelUpDataCommand],
  [LevelNotifications.CHECK_LEVEL_UP, CheckLevelUpCommand],
];
