/*
 * Ties the team selection notifications to their commands, which share TeamProxy as their store.
 * The sample and the search results arrive through response entries of their own, and
 * UPDATE_TEAM_SELECTION then draws from whichever is in force.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { ClearTeamSearchCommand } from './ClearTeamSearchCommand';
import { HandleGetTeamSampleResponseCommand } from './HandleGetTeamSampleResponseCommand';
import { HandleTeamSearchResponseCommand } from './HandleTeamSearchResponseCommand';
import { SearchTeamsCommand } from './SearchTeamsCommand';
import { StartTeamSelectionScenarioCommand } from './StartTeamSelectionScenarioCommand';
import { UpdateTeamSelectionScreenCommand } from './UpdateTeamSelectionScreenCommand';

/**
 * HANDLE_GET_TEAM_SAMPLE_RESPONSE is also sent by the transfer window's response command, so a
 * change to its handler affects both lists.
 */
export const teamSelectionCommands: CommandList = [
  [TeamNotifications.START_TEAM_SELECTION_SCENARIO, StartTeamSelectionScenarioCommand],
  [TeamNotifications.UPDATE_TEAM_SELECTION, UpdateTeamSelectionScreenCommand],
  [TeamNotifications.HANDLE_GET_TEAM_SAMPLE_RESPONSE, HandleGetTeamSampleResponseCommand],
  [TeamNotifications.SEARCH_TEAMS, SearchTeamsCommand],
  [TeamNotifications.CLEAR_SEARCH, ClearTeamSearchCommand],
  [TeamNotifications.HANDLE_SEARCH_RESPONSE, HandleTeamSearchResponseCommand],
];
