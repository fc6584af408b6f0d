/*
 * Pairs the two team info notifications with their commands: START_SCENARIO runs the window's
 * scenario, and CREATE_VIEW, sent from its pause step, builds the view.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { TeamInfoWindowNotifications } from '#game/constants/team/TeamInfoWindowNotifications';
import { CreateTeamInfoWindowViewCommand } from './CreateTeamInfoWindowViewCommand';
import { StartTeamInfoWindowScenarioCommand } from './StartTeamInfoWindowScenarioCommand';

export const teamInfoCommands: CommandList = [
  [TeamInfoWindowNotifications.CREATE_VIEW, CreateTeamInfoWindowViewCommand],
  [TeamInfoWindowNotifications.START_SCENARIO, StartTeamInfoWindowScenarioCommand],
];
