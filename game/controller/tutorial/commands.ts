/*
 * Ties the tutorial's notifications to the commands that answer them. The main loop runs through
 * this table: starting a module starts its step, a completed step starts the next or completes the
 * module, and a completed module starts another or completes the tutorial. Annotations have a path
 * of their own, in which a click leads to closing and a shown annotation lets the waiting scenario
 * continue. The commands reach each other by notification and share their state through
 * TutorialProxy.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { CloseTutorialAnnotationCommand } from './CloseTutorialAnnotationCommand';
import { CreateTutorialHandCommand } from './CreateTutorialHandCommand';
import { HandleAnnotationShownCommand } from './HandleAnnotationShownCommand';
import { HandleTutorialAnnotationClickedCommand } from './HandleTutorialAnnotationClickedCommand';
import { HandleTutorialCompletedCommand } from './HandleTutorialCompletedCommand';
import { HandleTutorialModuleCompletedCommand } from './HandleTutorialModuleCompletedCommand';
import { HandleTutorialSkipClickedCommand } from './HandleTutorialSkipClickedCommand';
import { HandleTutorialStepCompletedCommand } from './HandleTutorialStepCompletedCommand';
import { ParseTutorialModuleCommand } from './ParseTutorialModuleCommand';
import { RemoveTutorialHandCommand } from './RemoveTutorialHandCommand';
import { ShowTutorialAnnotationCommand } from './ShowTutorialAnnotationCommand';
import { StartTutorialModuleCommand } from './StartTutorialModuleCommand';
import { StartTutorialStepCommand } from './StartTutorialStepCommand';
import { TutorialCheckSessionCommand } from './TutorialCheckSessionCommand';
import { TutorialPointAtThingCommand } from './TutorialPointAtThingCommand';
import { TutorialStopPointingAtThingCommand } from './TutorialStopPointingAtThingCommand';

/**
 * Each notification appears once, with one command. A command missing from this list would not be
 * reached through it, and its sender would get no error from here, so a new tutorial notification
 * needs its pair added. The order of the pairs carries no meaning for the flow, which is set by
 * what each command sends.
 */
export const tutorialCommands: CommandList = [
  [TutorialNotifications.CREATE_TUTORIAL_HAND, CreateTutorialHandCommand],
  [TutorialNotifications.REMOVE_TUTORIAL_HAND, RemoveTutorialHandCommand],
  [TutorialNotifications.POINT_AT_THING, TutorialPointAtThingCommand],
  [TutorialNotifications.STOP_POINTING_AT_THING, TutorialStopPointingAtThingCommand],
  [TutorialNotifications.PARSE_TUTORIAL_MODULE, ParseTutorialModuleCommand],
  [TutorialNotifications.HANDLE_TUTORIAL_MODULE_COMPLETED, HandleTutorialModuleCompletedCommand],
  [TutorialNotifications.HANDLE_TUTORIAL_STEP_COMPLETED, HandleTutorialStepCompletedCommand],
  [TutorialNotifications.START_TUTORIAL_STEP, StartTutorialStepCommand],
  [TutorialNotifications.START_TUTORIAL_MODULE, StartTutorialModuleCommand],
  [TutorialNotifications.SHOW_ANNOTATION, ShowTutorialAnnotationCommand],
  [TutorialNotifications.CLOSE_ANNOTATION, CloseTutorialAnnotationCommand],
  [TutorialNotifications.ANNOTATION_CLICKED, HandleTutorialAnnotationClickedCommand],
  [TutorialNotifications.HANDLE_TUTORIAL_COMPLETED, HandleTutorialCompletedCommand],
  [TutorialNotifications.SESSION_CHECK, TutorialCheckSessionCommand],
  [TutorialNotifications.ANNOTATION_SHOWN, HandleAnnotationShownCommand],
  [TutorialNotifications.SKIP_CLICKED, HandleTutorialSkipClickedCommand],
];
