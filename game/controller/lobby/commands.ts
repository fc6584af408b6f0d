import type { CommandList } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { HandleLobbySceneClosedCommand } from './HandleLobbySceneClosedCommand';
import { HandleLobbySceneNameValidationFailureCommand } from './HandleLobbySceneNameValidationFailureCommand';
import { HandleLobbySceneNameValidationSuccessCommand } from './HandleLobbySceneNameValidationSuccessCommand';
import { LoadLobbySceneCommand } from './LoadLobbySceneCommand';
import { RegisterLobbySceneCommand } from './RegisterLobbySceneCommand';
import { UpdateLobbyContentCommand } from './UpdateLobbyContentCommand';

export const lobbyCommands: CommandList = [
  [LobbySceneNotifications.LOAD_SCENE, LoadLobbySceneCommand],
  [LobbySceneNotifications.SCENE_LOADED, RegisterLobbySceneCommand],
  [LobbySceneNotifications.SCENE_CLOSED, HandleLobbySceneClosedCommand],
  [LobbySceneNotifications.UPDATE_LOBBY_CONTENT, UpdateLobbyContentCommand],
  [LobbySceneNotifications.PlayerScreen.NAME_VALIDATION_FAILURE, HandleLobbySceneNameValidationFailureCommand],
  [LobbySceneNotifications.PlayerScreen.NAME_VALIDATION_SUCCESS, HandleLobbySceneNameValidationSuccessCommand],
];
