/*
 * Ties the match info notifications to their commands; START_SCENARIO is the way in, and the
 * scenario sends CREATE_VIEW once the assets are loaded.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { MatchInfoWindowNotifications } from '#game/constants/matchInfo/MatchInfoWindowNotifications';
import { CreateMatchInfoWindowViewCommand } from './CreateMatchInfoWindowViewCommand';
import { StartMatchInfoWindowScenarioCommand } from './StartMatchInfoWindowScenarioCommand';

export const matchInfoCommands: CommandList = [
  [MatchInfoWindowNotifications.CREATE_VIEW, CreateMatchInfoWindowViewCommand],
  [MatchInfoWindowNotifications.START_SCENARIO, StartMatchInfoWindowScenarioCommand],
];
