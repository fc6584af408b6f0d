/*
 * Binds the notifications for the loading scene's screens to their commands. Two of them open a
 * screen, login or nickname selection, and are sent by the loading commands when a stage needs the
 * player. The other three answer clicks: continuing from the welcome screen, creating a team, and
 * going back from the store to the team wizard.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { HandleLoadingSceneTeamCreateClickedCommand } from './HandleLoadingSceneTeamCreateClickedCommand';
import { HandleLoadingSceneTeamCreationStoreBackClickedCommand } from './HandleLoadingSceneTeamCreationStoreBackClickedCommand';
import { HandleLoadingWelcomeContinueClickedCommand } from './HandleLoadingWelcomeContinueClickedCommand';
import { OpenLoginScreenCommand } from './OpenLoginScreenCommand';
import { OpenNicknameSelectionScreenCommand } from './OpenNicknameSelectionScreenCommand';

export const loadingScreenCommands: CommandList = [
  [LoadingSceneNotifications.WELCOME_CONTINUE_CLICKED, HandleLoadingWelcomeContinueClickedCommand],
  [LoadingSceneNotifications.TEAM_CREATE_CLICKED, HandleLoadingSceneTeamCreateClickedCommand],
  [LoadingSceneNotifications.TEAM_CREATION_STORE_BACK_CLICKED, HandleLoadingSceneTeamCreationStoreBackClickedCommand],
  [LoadingSceneNotifications.OPEN_LOGIN_SCREEN, OpenLoginScreenCommand],
  [LoadingSceneNotifications.OPEN_NICKNAME_SELECTION_SCREEN, OpenNicknameSelectionScreenCommand],
];
