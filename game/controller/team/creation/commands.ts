/*
 * Binds the wizard's notifications to its commands. START_SCENARIO loads the assets and pauses on
 * CREATE_VIEW, which opens the window. NEXT_SCREEN_CLICK has the texts checked, and DONE_CLICK
 * checks the price before it sends CREATE_TEAM with the result.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { CreateTeamCommand } from './CreateTeamCommand';
import { CreateTeamCreationWindowCommand } from './CreateTeamCreationWindowCommand';
import { HandleGetTeamCreationConfigResponseCommand } from './HandleGetTeamCreationConfigResponseCommand';
import { HandleTeamCreationDoneClickedCommand } from './HandleTeamCreationDoneClickedCommand';
import { HandleTeamCreationFailureCommand } from './HandleTeamCreationFailureCommand';
import { HandleTeamCreationNextScreenClickedCommand } from './HandleTeamCreationNextScreenClickedCommand';
import { HandleTeamCreationResponseCommand } from './HandleTeamCreationResponseCommand';
import { HandleTeamUpdateResponseCommand } from './HandleTeamUpdateResponseCommand';
import { HandleTeamValidateStringsResponseCommand } from './HandleTeamValidateStringsResponseCommand';
import { StartTeamCreationScenarioCommand } from './StartTeamCreationScenarioCommand';
import { UpdateTeamCreationPriceCommand } from './UpdateTeamCreationPriceCommand';

/**
 * CREATE_TEAM serves an edit as well, since its command chooses the request by the mode. The
 * answers have separate rows: TEAM_CREATE_RESPONSE may load the lobby anew, while
 * TEAM_UPDATE_RESPONSE updates the views in place and closes the wizard. TEAM_CREATE_FAILURE
 * leaves the wizard's scenario waiting.
 */
export const teamCreationCommands: CommandList = [
  [TeamNotifications.HANDLE_GET_TEAM_CREATION_CONFIG_RESPONSE, HandleGetTeamCreationConfigResponseCommand],
  [TeamCreationNotifications.START_SCENARIO, StartTeamCreationScenarioCommand],
  [TeamCreationNotifications.CREATE_VIEW, CreateTeamCreationWindowCommand],
  [TeamCreationNotifications.UPDATE_PRICE, UpdateTeamCreationPriceCommand],
  [TeamCreationNotifications.DONE_CLICK, HandleTeamCreationDoneClickedCommand],
  [TeamCreationNotifications.CREATE_TEAM, CreateTeamCommand],
  [TeamCreationNotifications.TEAM_CREATE_RESPONSE, HandleTeamCreationResponseCommand],
  [TeamCreationNotifications.TEAM_UPDATE_RESPONSE, HandleTeamUpdateResponseCommand],
  [TeamCreationNotifications.TEAM_CREATE_FAILURE, HandleTeamCreationFailureCommand],
  [TeamCreationNotifications.VALIDATE_STRINGS_RESPONSE, HandleTeamValidateStringsResponseCommand],
  [TeamCreationNotifications.NEXT_SCREEN_CLICK, HandleTeamCreationNextScreenClickedCommand],
];
