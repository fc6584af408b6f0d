/*
 * Ties the notifications of the game screen to the commands that answer them. Some of these
 * commands trigger others through this table: PREPARE_GAME_CONTENT leads to UPDATE, and
 * UPDATE_GAME_DISTANCE can lead to UPDATE_MY_PLAYER_SCORE. TIME_OVER is also sent by
 * noticeClosedSegment, both on opening the screen and on resuming from the background.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { DisableGameContentCommand } from './DisableGameContentCommand';
import { HandleGameSceneBackClickedCommand } from './HandleGameSceneBackClickedCommand';
import { HandleGameTimeOverCommand } from './HandleGameTimeOverCommand';
import { PrepareGameContentCommand } from './PrepareGameContentCommand';
import { UpdateDistanceScoreCommand } from './UpdateDistanceScoreCommand';
import { UpdateEnemyTeamCommand } from './UpdateEnemyTeamCommand';
import { UpdateGameContentAfterResumeFromBackgroundCommand } from './UpdateGameContentAfterResumeFromBackgroundCommand';
import { UpdateGameControllerCommand } from './UpdateGameControllerCommand';
import { UpdateMyPlayerScoreCommand } from './UpdateMyPlayerScoreCommand';
import { UpdateTeamPlayerData } from './UpdateTeamPlayerData';

const { Game } = LobbySceneNotifications;

/**
 * Each notification appears once, paired with one command class. A command that is missing here is
 * not reached through this list, even if its notification is sent.
 */
export const gameScreenCommands: CommandList = [
  [Game.BACK_CLICKED, HandleGameSceneBackClickedCommand],
  [Game.TIME_OVER, HandleGameTimeOverCommand],
  [Game.PREPARE_GAME_CONTENT, PrepareGameContentCommand],
  [Game.DISABLE_GAME_CONTENT, DisableGameContentCommand],
  [Game.UPDATE_AFTER_RESUME_FROM_BACKGROUND, UpdateGameContentAfterResumeFromBackgroundCommand],
  [Game.UPDATE, UpdateGameControllerCommand],
  [Game.UPDATE_ENEMY_TEAM, UpdateEnemyTeamCommand],
  [Game.UPDATE_MY_PLAYER_SCORE, UpdateMyPlayerScoreCommand],
  [Game.UPDATE_GAME_DISTANCE, UpdateDistanceScoreCommand],
  [Game.UPDATE_TEAM_PLAYER_DATA, UpdateTeamPlayerData],
];
