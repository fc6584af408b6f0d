/*
 * Ties the transfer window's notifications to their commands. The scenario creates the window,
 * whose creation sends UPDATE and UPDATE_PRICE; UPDATE in turn sends UPDATE_HEADER before the
 * offers. The click entries lead on to joining or creating a team, and the response entry stores
 * what the server sent.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { CreateTeamTransferWindowViewCommand } from './CreateTeamTransferWindowViewCommand';
import { HandleGetTransfersResponseCommand } from './HandleGetTransfersResponseCommand';
import { HandleTeamTransferCreateTeamClickedCommand } from './HandleTeamTransferCreateTeamClickedCommand';
import { HandleTeamTransferJoinTeamClickedCommand } from './HandleTeamTransferJoinTeamClickedCommand';
import { StartTransferWindowScenarioCommand } from './StartTransferWindowScenarioCommand';
import { UpdateTeamTransferHeaderCommand } from './UpdateTeamTransferHeaderCommand';
import { UpdateTeamTransferPriceCommand } from './UpdateTeamTransferPriceCommand';
import { UpdateTeamTransferWindowCommand } from './UpdateTeamTransferWindowCommand';

/**
 * UPDATE_PRICE belongs to the general team notifications, and the handler of search results sends
 * it too. The price command therefore also runs after a search, not just when this window opens.
 */
export const teamTransferCommands: CommandList = [
  [TeamNotifications.UPDATE_PRICE, UpdateTeamTransferPriceCommand],
  [TeamTransferNotifications.CREATE_WINDOW, CreateTeamTransferWindowViewCommand],
  [TeamTransferNotifications.START_SCENARIO, StartTransferWindowScenarioCommand],
  [TeamTransferNotifications.UPDATE, UpdateTeamTransferWindowCommand],
  [TeamTransferNotifications.UPDATE_HEADER, UpdateTeamTransferHeaderCommand],
  [TeamTransferNotifications.JOIN_TEAM_CLICKED, HandleTeamTransferJoinTeamClickedCommand],
  [TeamTransferNotifications.CREATE_TEAM_CLICKED, HandleTeamTransferCreateTeamClickedCommand],
  [TeamTransferNotifications.HANDLE_GET_TRANSFERS_RESPONSE, HandleGetTransfersResponseCommand],
];
