import type { CommandList } from '#engine/framework/SimpleCommand';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { ParseTutorialModuleCommand } from './ParseTutorialModuleCommand';

export const tutorialCommands: CommandList = [
  [TutorialNotifications.PARSE_TUTORIAL_MODULE, ParseTutorialModuleCommand],
];
