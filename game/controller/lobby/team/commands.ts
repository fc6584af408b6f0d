/*
 * Binds the team screen's notifications to their commands. UPDATE redraws the screen from
 * TeamProxy, and the clicks either start a scenario, pass a member's id on to the team
 * notifications or close the edit dialog. These click commands change no team data themselves.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { HandleLobbyTeamEditTeamClickedCommand } from './HandleLobbyTeamEditTeamClickedCommand';
import { HandleLobbyTeamKickClickedCommand } from './HandleLobbyTeamKickClickedCommand';
import { HandleLobbyTeamMakeCaptainClickedCommand } from './HandleLobbyTeamMakeCaptainClickedCommand';
import { HandleLobbyTeamPlayerEditConfirmationCanceledCommand } from './HandleLobbyTeamPlayerEditConfirmationCanceledCommand';
import { HandleLobbyTeamRequestsClickedCommand } from './HandleLobbyTeamRequestsClickedCommand';
import { HandleLobbyTeamTransfersClickedCommand } from './HandleLobbyTeamTransfersClickedCommand';
import { LobbyTeamScreenUpdateCommand } from './LobbyTeamScreenUpdateCommand';

/**
 * REQUESTS_CLICKED isn't sent by the screen's button alone: the news command sends it right after
 * opening the team overlay, so its entry serves both ways in.
 */
export const lobbyTeamCommands: CommandList = [
  [LobbySceneNotifications.TeamScreen.UPDATE, LobbyTeamScreenUpdateCommand],
  [LobbySceneNotifications.TeamScreen.TRANSFERS_CLICKED, HandleLobbyTeamTransfersClickedCommand],
  [LobbySceneNotifications.TeamScreen.REQUESTS_CLICKED, HandleLobbyTeamRequestsClickedCommand],
  [LobbySceneNotifications.TeamScreen.TEAM_EDIT_CLICKED, HandleLobbyTeamEditTeamClickedCommand],
  [LobbySceneNotifications.TeamScreen.MAKE_CAPTAIN_CLICKED, HandleLobbyTeamMakeCaptainClickedCommand],
  [LobbySceneNotifications.TeamScreen.KICK_CLICKED, HandleLobbyTeamKickClickedCommand],
  [LobbySceneNotifications.TeamScreen.EDIT_CONFIRMATION_CANCELED, HandleLobbyTeamPlayerEditConfirmationCanceledCommand],
];
