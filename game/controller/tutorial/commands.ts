import type { CommandList } from '#engine/framework/SimpleCommand';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { CloseTutorialAnnotationCommand } from './CloseTutorialAnnotationCommand';
import { CreateTutorialHandCommand } from './CreateTutorialHandCommand';
import { HandleAnnotationShownCommand } from './HandleAnnotationShownCommand';
import { HandleTutorialAnnotationClickedCommand } from './HandleTutorialAnnotationClickedCommand';
import { ParseTutorialModuleCommand } from './ParseTutorialModuleCommand';
import { RemoveTutorialHandCommand } from './RemoveTutorialHandCommand';
import { ShowTutorialAnnotationCommand } from './ShowTutorialAnnotationCommand';
import { TutorialPointAtThingCommand } from './TutorialPointAtThingCommand';
import { TutorialStopPointingAtThingCommand } from './TutorialStopPointingAtThingCommand';

export const tutorialCommands: CommandList = [
  [TutorialNotifications.CREATE_TUTORIAL_HAND, CreateTutorialHandCommand],
  [TutorialNotifications.REMOVE_TUTORIAL_HAND, RemoveTutorialHandCommand],
  [TutorialNotifications.POINT_AT_THING, TutorialPointAtThingCommand],
  [TutorialNotifications.STOP_POINTING_AT_THING, TutorialStopPointingAtThingCommand],
  [TutorialNotifications.PARSE_TUTORIAL_MODULE, ParseTutorialModuleCommand],
  [TutorialNotifications.SHOW_ANNOTATION, ShowTutorialAnnotationCommand],
  [TutorialNotifications.CLOSE_ANNOTATION, CloseTutorialAnnotationCommand],
  [TutorialNotifications.ANNOTATION_CLICKED, HandleTutorialAnnotationClickedCommand],
  [TutorialNotifications.ANNOTATION_SHOWN, HandleAnnotationShownCommand],
];
