/*
 * Binds the player screen's notifications to their commands. They fall into two groups: the
 * updates, which read the proxies and send view data, and the clicks, which change state, switch
 * pages or start a scenario. UPDATE leads on to UPDATE_GENERAL_INFO and UPDATE_SKILLS, so these
 * must stay bound for a full redraw, and applying skills ends with UPDATE_SKILLS alone.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { HandleLobbyPlayerEditClickedCommand } from './HandleLobbyPlayerEditClickedCommand';
import { HandleLobbyPlayerHistoryTabClickedCommand } from './HandleLobbyPlayerHistoryTabClickedCommand';
import { HandleLobbyPlayerProfileTabClickedCommand } from './HandleLobbyPlayerProfileTabClickedCommand';
import { HandleLobbyPlayerScreenApplySkillClickedCommand } from './HandleLobbyPlayerScreenApplySkillClickedCommand';
import { HandleLobbyPlayerScreenLevelBonusInfoClickedCommand } from './HandleLobbyPlayerScreenLevelBonusInfoClickedCommand';
import { HandleLobbyPlayerTrophyRewardClaimClickedCommand } from './HandleLobbyPlayerTrophyRewardClaimClickedCommand';
import { HandleLobbySettingsClickedCommand } from './HandleLobbySettingsClickedCommand';
import { LobbyPlayerSceenCloseEditScreenCommand } from './LobbyPlayerSceenCloseEditScreenCommand';
import { LobbyPlayerScreenGeneralInfoUpdateCommand } from './LobbyPlayerScreenGeneralInfoUpdateCommand';
import { LobbyPlayerScreenSkillsUpdateCommand } from './LobbyPlayerScreenSkillsUpdateCommand';
import { LobbyPlayerScreenUpdateCommand } from './LobbyPlayerScreenUpdateCommand';

const { PlayerScreen } = LobbySceneNotifications;

/**
 * The two entries for the edit page belong together: the command for opening it binds
 * CLOSE_PLAYER_EDIT_CLICKED to the back button, and without the entry for that name a press would
 * have no command here to leave the page.
 */
export const playerScreenCommands: CommandList = [
  [PlayerScreen.UPDATE, LobbyPlayerScreenUpdateCommand],
  [PlayerScreen.UPDATE_GENERAL_INFO, LobbyPlayerScreenGeneralInfoUpdateCommand],
  [PlayerScreen.UPDATE_SKILLS, LobbyPlayerScreenSkillsUpdateCommand],
  [PlayerScreen.APPLY_SKILLS_CLICKED, HandleLobbyPlayerScreenApplySkillClickedCommand],
  [PlayerScreen.OPEN_PLAYER_EDIT_CLICKED, HandleLobbyPlayerEditClickedCommand],
  [PlayerScreen.CLOSE_PLAYER_EDIT_CLICKED, LobbyPlayerSceenCloseEditScreenCommand],
  [PlayerScreen.SETTINGS_CLICKED, HandleLobbySettingsClickedCommand],
  [PlayerScreen.TROPHY_REWARD_CLAIM_CLICKED, HandleLobbyPlayerTrophyRewardClaimClickedCommand],
  [PlayerScreen.PROFILE_TAB_CLICKED, HandleLobbyPlayerProfileTabClickedCommand],
  [PlayerScreen.HISTORY_TAB_CLICKED, HandleLobbyPlayerHistoryTabClickedCommand],
  [PlayerScreen.LEVEL_BONUS_INFO_CLICKED, HandleLobbyPlayerScreenLevelBonusInfoClickedCommand],
];
