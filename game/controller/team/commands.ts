/*
 * Binds the team notifications to the commands that carry them out. The rows cover server answers
 * and changes to the team, live socket events about members and applications, and the captain's
 * requests. Senders need to know only the notification, as refreshRequests does when it sends
 * UPDATE and then UPDATE_NOTIFICATION. The first of these rebuilds the requests window and on its
 * way sends UPDATE_EXPIRATION, which comes back through this same table; the second sets the
 * badge. A rejected application likewise starts at a socket row, whose command sends a request to
 * the server.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import { HandleGetMyTeamResponseCommand } from './HandleGetMyTeamResponseCommand';
import { HandleGetTeamApplicationsCommand } from './HandleGetTeamApplicationsCommand';
import { HandleGetTeamInfoResponseCommand } from './HandleGetTeamInfoResponseCommand';
import { HandleMyTeamUpdatedCommand } from './HandleMyTeamUpdatedCommand';
import { HandleTeamCaptainUpdatedCommand } from './HandleTeamCaptainUpdatedCommand';
import { HandleTeamLevelUpdatedCommand } from './HandleTeamLevelUpdatedCommand';
import { HandleTeammateDataUpdatedCommand } from './HandleTeammateDataUpdatedCommand';
import { HandleTeamOnlineUpdatedCommand } from './HandleTeamOnlineUpdatedCommand';
import { HandleTeamRequestRejectionProcessingResponseCommand } from './HandleTeamRequestRejectionProcessingResponseCommand';
import { HandleTeamSocketApplicationCanceledCommand } from './HandleTeamSocketApplicationCanceledCommand';
import { HandleTeamSocketApplicationCreatedCommand } from './HandleTeamSocketApplicationCreatedCommand';
import { HandleTeamSocketPlayerDataUpdatedCommand } from './HandleTeamSocketPlayerDataUpdatedCommand';
import { HandleTeamSocketPlayerGoingOfflineCommand } from './HandleTeamSocketPlayerGoingOfflineCommand';
import { HandleTeamSocketPlayerGoingOnlineCommand } from './HandleTeamSocketPlayerGoingOnlineCommand';
import { HandleTeamSocketPlayerJoinedCommand } from './HandleTeamSocketPlayerJoinedCommand';
import { HandleTeamSocketPlayerLeftCommand } from './HandleTeamSocketPlayerLeftCommand';
import { HandleTeamSocketPlayerLevelUpdatedCommand } from './HandleTeamSocketPlayerLevelUpdatedCommand';
import { HandleTeamSocketTeamApplicationAcceptedCommand } from './HandleTeamSocketTeamApplicationAcceptedCommand';
import { HandleTeamSocketTeamApplicationRejectedCommand } from './HandleTeamSocketTeamApplicationRejectedCommand';
import { UpdateTeamRequestsExpirationTimeCommand } from './UpdateTeamRequestsExpirationTimeCommand';
import { UpdateTeamRequestsNotificationCommand } from './UpdateTeamRequestsNotificationCommand';
import { UpdateTeamRequestWindowCommand } from './UpdateTeamRequestWindowCommand';

/**
 * Each row pairs a notification with a command class, and the body that is sent must fit the type
 * which that class takes: TEAMMATE_DATA_UPDATED, for one, needs a TeamPlayerVO with id, name and
 * avatar, while the three UPDATE rows of the requests need no body. The two columns do not always
 * match in wording, so look up the row rather than the class name: SOCKET_CAPTAIN_UPDATED leads to
 * HandleTeamCaptainUpdatedCommand. Without the UPDATE_EXPIRATION row the requests window would
 * still open its data to the list, but expired applications would not be processed first.
 */
export const teamCommands: CommandList = [
  [TeamNotifications.HANDLE_GET_MY_TEAM_RESPONSE, HandleGetMyTeamResponseCommand],
  [TeamNotifications.MY_TEAM_UPDATED, HandleMyTeamUpdatedCommand],
  [TeamNotifications.HANDLE_GET_TEAM_INFO_RESPONSE, HandleGetTeamInfoResponseCommand],
  [TeamNotifications.TEAMMATE_DATA_UPDATED, HandleTeammateDataUpdatedCommand],
  [TeamNotifications.TEAM_LEVEL_UPDATED, HandleTeamLevelUpdatedCommand],
  [TeamNotifications.TEAM_ONLINE_UPDATED, HandleTeamOnlineUpdatedCommand],
  [TeamSocketNotifications.SOCKET_PLAYER_GOING_ONLINE, HandleTeamSocketPlayerGoingOnlineCommand],
  [TeamSocketNotifications.SOCKET_PLAYER_GOING_OFFLINE, HandleTeamSocketPlayerGoingOfflineCommand],
  [TeamSocketNotifications.SOCKET_PLAYER_JOINED, HandleTeamSocketPlayerJoinedCommand],
  [TeamSocketNotifications.SOCKET_PLAYER_LEFT, HandleTeamSocketPlayerLeftCommand],
  [TeamSocketNotifications.SOCKET_PLAYER_LEVEL_UPDATED, HandleTeamSocketPlayerLevelUpdatedCommand],
  [TeamSocketNotifications.SOCKET_PLAYER_DATA_UPDATED, HandleTeamSocketPlayerDataUpdatedCommand],
  [TeamSocketNotifications.SOCKET_CAPTAIN_UPDATED, HandleTeamCaptainUpdatedCommand],
  [TeamSocketNotifications.SOCKET_TEAM_APPLICATION_CREATED, HandleTeamSocketApplicationCreatedCommand],
  [TeamSocketNotifications.SOCKET_TEAM_APPLICATION_CANCELED, HandleTeamSocketApplicationCanceledCommand],
  [TeamSocketNotifications.SOCKET_TEAM_APPLICATION_ACCEPTED, HandleTeamSocketTeamApplicationAcceptedCommand],
  [TeamSocketNotifications.SOCKET_TEAM_APPLICATION_REJECTED, HandleTeamSocketTeamApplicationRejectedCommand],
  [TeamRequestsNotifications.HANDLE_PROCESS_REJECTION_RESPONSE, HandleTeamRequestRejectionProcessingResponseCommand],
  [TeamRequestsNotifications.HANDLE_GET_APPLICATIONS_RESPONSE, HandleGetTeamApplicationsCommand],
  [TeamRequestsNotifications.UPDATE, UpdateTeamRequestWindowCommand],
  [TeamRequestsNotifications.UPDATE_NOTIFICATION, UpdateTeamRequestsNotificationCommand],
  [TeamRequestsNotifications.UPDATE_EXPIRATION, UpdateTeamRequestsExpirationTimeCommand],
];
