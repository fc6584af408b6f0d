/*
 * Ties the notifications of the team requests window to the commands that answer them. Accepting
 * and cancelling take two entries apiece, one for the click and one for the server's response, so
 * the work on either side of the request lies in separate commands. A rejection and a look at the
 * team's info have a click entry and no response entry here. Starting the scenario and creating
 * the window are separate as well.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { CreateTeamRequestsWindowCommand } from './CreateTeamRequestsWindowCommand';
import { HandleTeamRequestsAcceptClickedCommand } from './HandleTeamRequestsAcceptClickedCommand';
import { HandleTeamRequestsAcceptResponseCommand } from './HandleTeamRequestsAcceptResponseCommand';
import { HandleTeamRequestsCancelApproveClickedCommand } from './HandleTeamRequestsCancelApproveClickedCommand';
import { HandleTeamRequestsCancelApproveResponseCommand } from './HandleTeamRequestsCancelApproveResponseCommand';
import { HandleTeamRequestsRejectClickedCommand } from './HandleTeamRequestsRejectClickedCommand';
import { HandleTeamRequestsTeamInfoClickedCommand } from './HandleTeamRequestsTeamInfoClickedCommand';
import { StartTeamRequestWindowScenarioCommand } from './StartTeamRequestWindowScenarioCommand';

/**
 * Each pair is a notification name and the command class to run for it, so a new command of this
 * window needs its pair here.
 */
export const teamRequestsCommands: CommandList = [
  [TeamRequestsNotifications.START_SCENARIO, StartTeamRequestWindowScenarioCommand],
  [TeamRequestsNotifications.ACCEPT_CLICKED, HandleTeamRequestsAcceptClickedCommand],
  [TeamRequestsNotifications.HANDLE_ACCEPT_APPLICATION_RESPONSE, HandleTeamRequestsAcceptResponseCommand],
  [TeamRequestsNotifications.CANCEL_CLICKED, HandleTeamRequestsCancelApproveClickedCommand],
  [TeamRequestsNotifications.HANDLE_CANCEL_APPLICATION_RESPONSE, HandleTeamRequestsCancelApproveResponseCommand],
  [TeamRequestsNotifications.REJECT_CLICKED, HandleTeamRequestsRejectClickedCommand],
  [TeamRequestsNotifications.INFO_CLICKED, HandleTeamRequestsTeamInfoClickedCommand],
  [TeamRequestsNotifications.CREATE_WINDOW, CreateTeamRequestsWindowCommand],
];
