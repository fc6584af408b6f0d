/*
 * Ties the lobby's notifications to the commands that answer them. Several of these commands set
 * off others in the list: SCENE_LOADED builds the views and sends UPDATE_LOBBY_CONTENT, which in
 * turn sends OPEN_MATCH_SCREEN, and that sets the active main and overlay screens. A change to one
 * entry can therefore break a chain that starts at another.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { HandleLobbyActiveScreenUpdatedCommand } from './HandleLobbyActiveScreenUpdatedCommand';
import { HandleLobbyChangeActiveScreenClickedCommand } from './HandleLobbyChangeActiveScreenClickedCommand';
import { HandleLobbyOverlayScreenUpdatedCommand } from './HandleLobbyOverlayScreenUpdatedCommand';
import { HandleLobbySceneClosedCommand } from './HandleLobbySceneClosedCommand';
import { HandleLobbySceneNameValidationFailureCommand } from './HandleLobbySceneNameValidationFailureCommand';
import { HandleLobbySceneNameValidationSuccessCommand } from './HandleLobbySceneNameValidationSuccessCommand';
import { LoadLobbySceneCommand } from './LoadLobbySceneCommand';
import { LobbyOpenMatchScreenCommand } from './LobbyOpenMatchScreenCommand';
import { LobbySetOnOverlayScreenChangeNotificationCommand } from './LobbySetOnOverlayScreenChangeNotificationCommand';
import { LobbyUpdateNavigationBarDataCommand } from './LobbyUpdateNavigationBarDataCommand';
import { RegisterLobbySceneCommand } from './RegisterLobbySceneCommand';
import { UpdateLobbyContentCommand } from './UpdateLobbyContentCommand';

/**
 * The body sent with a notification has to fit its command: SCENE_LOADED carries the scene node,
 * NAME_VALIDATION_FAILURE a NetworkError. Chat notifications are bound in lobbyChatCommands, so
 * the refresh of the lobby needs both lists registered.
 */
export const lobbyCommands: CommandList = [
  [LobbySceneNotifications.LOAD_SCENE, LoadLobbySceneCommand],
  [LobbySceneNotifications.SCENE_LOADED, RegisterLobbySceneCommand],
  [LobbySceneNotifications.SCENE_CLOSED, HandleLobbySceneClosedCommand],
  [LobbySceneNotifications.CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED, HandleLobbyChangeActiveScreenClickedCommand],
  [LobbySceneNotifications.OPEN_MATCH_SCREEN, LobbyOpenMatchScreenCommand],
  [LobbySceneNotifications.SET_ACTIVE_MAIN_SCREEN, HandleLobbyActiveScreenUpdatedCommand],
  [LobbySceneNotifications.SET_ACTIVE_OVERLAY_SCREEN, HandleLobbyOverlayScreenUpdatedCommand],
  [LobbySceneNotifications.SET_ON_OVERLAY_SCREEN_CHANGE_NOTIFICATION, LobbySetOnOverlayScreenChangeNotificationCommand],
  [LobbySceneNotifications.UPDATE_NAVIGATION_BAR_DATA, LobbyUpdateNavigationBarDataCommand],
  [LobbySceneNotifications.UPDATE_LOBBY_CONTENT, UpdateLobbyContentCommand],
  [LobbySceneNotifications.PlayerScreen.NAME_VALIDATION_FAILURE, HandleLobbySceneNameValidationFailureCommand],
  [LobbySceneNotifications.PlayerScreen.NAME_VALIDATION_SUCCESS, HandleLobbySceneNameValidationSuccessCommand],
];
