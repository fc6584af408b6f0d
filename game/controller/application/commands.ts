/*
 * Maps the application's lifecycle notifications to their commands, as pairs of name and class
 * that the facade registers in bulk.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { HandleApplicationResumeFromBackgroundCommand } from './HandleApplicationResumeFromBackgroundCommand';
import { HandleApplicationTimedOutCommand } from './HandleApplicationTimedOutCommand';
import { ReloadApplicationCommand } from './ReloadApplicationCommand';

/**
 * The first entry leads to the last: the timeout command sends RELOAD_APPLICATION, which this
 * table resolves to ReloadApplicationCommand.
 */
export const applicationCommands: CommandList = [
  [ApplicationNotifications.APPLICATION_TIMED_OUT, HandleApplicationTimedOutCommand],
  [ApplicationNotifications.APPLICATION_RESUME_FROM_BACKGROUND, HandleApplicationResumeFromBackgroundCommand],
  [ApplicationNotifications.RELOAD_APPLICATION, ReloadApplicationCommand],
];
