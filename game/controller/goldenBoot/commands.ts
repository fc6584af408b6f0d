/*
 * Binds the golden boot notifications to the commands that answer them. Clicks and update requests
 * from the lobby come in through the GoldenBoot group, while server responses, claims, the pass
 * unlock and the flying icon use GoldenBootNotifications; the golden skins have a group of their
 * own. The update commands read the models and reply with a SET notification, such as SET_DATA or
 * SET_LEADERBOARD_DATA, which is meant for the views and so is not bound in this list.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { GoldenBootNotifications } from '#game/constants/goldenBoot/GoldenBootNotifications';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { CheckGoldenBootProgressIncrementCommand } from './CheckGoldenBootProgressIncrementCommand';
import { ClaimGoldenBootRewardCommand } from './ClaimGoldenBootRewardCommand';
import { CloseGoldenBootScreenCommand } from './CloseGoldenBootScreenCommand';
import { HandleGoldenBootActivatePassClickedCommand } from './HandleGoldenBootActivatePassClickedCommand';
import { HandleGoldenBootClaimClickedCommand } from './HandleGoldenBootClaimClickedCommand';
import { HandleGoldenBootClaimRewardResponseCommand } from './HandleGoldenBootClaimRewardResponseCommand';
import { HandleGoldenBootGetLeaderboardRangeDataResponseCommand } from './HandleGoldenBootGetLeaderboardRangeDataResponseCommand';
import { HandleGoldenBootGetLeaderboardResponseCommand } from './HandleGoldenBootGetLeaderboardResponseCommand';
import { HandleGoldenBootLeaderboardLoadRangeDataCommand } from './HandleGoldenBootLeaderboardLoadRangeDataCommand';
import { HandleGoldenBootOpenClickedCommand } from './HandleGoldenBootOpenClickedCommand';
import { HandleGoldenBootOpenLeaderboardClickedCommand } from './HandleGoldenBootOpenLeaderboardClickedCommand';
import { HandleGoldenBootOpenRewardTabClickedCommand } from './HandleGoldenBootOpenRewardTabClickedCommand';
import { HandleGoldenBootSeasonResponseCommand } from './HandleGoldenBootSeasonResponseCommand';
import { ShowGoldenBootClaimFlyingIconCommand } from './ShowGoldenBootClaimFlyingIconCommand';
import { UnlockGoldenBootPassCommand } from './UnlockGoldenBootPassCommand';
import { UpdateGoldenBootLeaderboardCommand } from './UpdateGoldenBootLeaderboardCommand';
import { UpdateGoldenBootNotificationIconCommand } from './UpdateGoldenBootNotificationIconCommand';
import { UpdateGoldenBootScreenCommand } from './UpdateGoldenBootScreenCommand';
import { UpdateGoldenSkinsCommand } from './UpdateGoldenSkinsCommand';

/**
 * Only the golden boot part of the lobby's notifications is needed here; the other two groups are
 * imported directly.
 */
const { GoldenBoot } = LobbySceneNotifications;

/**
 * Each entry pairs a notification with the class that handles it, and a new command does nothing
 * for a notification until it is paired here. Commands also reach one another through this table:
 * UnlockGoldenBootPassCommand sends UPDATE_NOTIFICATION_ICON_COUNT, which runs
 * UpdateGoldenBootNotificationIconCommand. UNLOCK_GOLDEN_PASS exists in two groups that must be
 * kept apart: the one from GoldenBootNotifications starts the unlock, and the one from GoldenBoot
 * is sent when its message is confirmed.
 */
export const goldenBootCommands: CommandList = [
  [GoldenBoot.UPDATE, UpdateGoldenBootScreenCommand],
  [GoldenBoot.OPEN_CLICKED, HandleGoldenBootOpenClickedCommand],
  [GoldenBoot.CLOSE_CLICKED, CloseGoldenBootScreenCommand],
  [GoldenBoot.CHECK_GOLDEN_BOOT_INCREMENT, CheckGoldenBootProgressIncrementCommand],
  [GoldenBoot.COLLECT_CLICKED, HandleGoldenBootClaimClickedCommand],
  [GoldenBoot.ACTIVATE_CLICKED, HandleGoldenBootActivatePassClickedCommand],
  [GoldenBoot.OPEN_LEADERBOARD_TAB_CLICKED, HandleGoldenBootOpenLeaderboardClickedCommand],
  [GoldenBoot.OPEN_REWARD_TAB_CLICKED, HandleGoldenBootOpenRewardTabClickedCommand],
  [GoldenBoot.UPDATE_LEADERBOARD, UpdateGoldenBootLeaderboardCommand],
  [GoldenBoot.UPDATE_NOTIFICATION_ICON_COUNT, UpdateGoldenBootNotificationIconCommand],
  [GoldenBoot.LOAD_RANGE_DATA, HandleGoldenBootLeaderboardLoadRangeDataCommand],
  [GoldenBootNotifications.HANDLE_SEASON_RESPONSE, HandleGoldenBootSeasonResponseCommand],
  [GoldenBootNotifications.HANDLE_CLAIM_REWARD_RESPONSE, HandleGoldenBootClaimRewardResponseCommand],
  [GoldenBootNotifications.CLAIM_REWARD, ClaimGoldenBootRewardCommand],
  [GoldenBootNotifications.UNLOCK_GOLDEN_PASS, UnlockGoldenBootPassCommand],
  [GoldenBootNotifications.HANDLE_LEADERBOARD_RESPONSE, HandleGoldenBootGetLeaderboardResponseCommand],
  [
    GoldenBootNotifications.HANDLE_LEADERBOARD_RANGE_DATA_RESPONSE,
    HandleGoldenBootGetLeaderboardRangeDataResponseCommand,
  ],
  [GoldenBootNotifications.SHOW_FLYING_ICON, ShowGoldenBootClaimFlyingIconCommand],
  [GoldenSkinNotificiations.UPDATE, UpdateGoldenSkinsCommand],
];
