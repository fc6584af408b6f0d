/*
 * Gives the lobby, its screens and the running game one tree of event names, and ties many of them
 * to the type of data they carry. The tree is grouped by screen, so short member names such as
 * UPDATE or SET_DATA recur with a different string in each group. A common pair is UPDATE, which
 * has no body entry, and SET_DATA, which carries the data for the same screen. Click names often
 * carry just a string, a number or an enum value. The imports are type-only and vanish at run
 * time, so naming a view or model type here loads none of them.
 */
import type { Node } from '#engine/core/Node';
import type { MatchType } from '#game/constants/contest/MatchType';
import type { GroupPlayOffTabType } from '#game/constants/cup/GroupPlayOffTabType';
import type { GoldenBootTabType } from '#game/constants/goldenBoot/GoldenBootTabType';
import type { LeaderboardRoomTabType } from '#game/constants/leaderboard/LeaderboardRoomTabType';
import type { LobbyChatMessageVO } from '#game/model/chat/vo/LobbyChatMessageVO';
import type { LobbyChatSendMessageVO } from '#game/model/chat/vo/LobbyChatSendMessageVO';
import type { LobbyChatTeamCaptainUpdatedVO } from '#game/model/chat/vo/LobbyChatTeamCaptainUpdatedVO';
import type { LobbyChatUsernameUpdatedVO } from '#game/model/chat/vo/LobbyChatUsernameUpdatedVO';
import type { ContestRewardVO } from '#game/model/contest/vo/ContestRewardVO';
import type { GroupHeaderViewVO } from '#game/model/cup/vo/GroupHeaderViewVO';
import type { GroupScheduleDaysVO } from '#game/model/cup/vo/GroupScheduleDaysVO';
import type { LobbyTournamentVO } from '#game/model/cup/vo/LobbyTournamentVO';
import type { FlyingGoalPointIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingGoalPointIconPayloadVO';
import type { FinishSegmentVO } from '#game/model/game/vo/FinishSegmentVO';
import type { GamePlayerAvatarAppearanceUpdate } from '#game/model/game/vo/GamePlayerAvatarAppearanceUpdate';
import type { GamePlayerAvatarVO } from '#game/model/game/vo/GamePlayerAvatarVO';
import type { PrototypeControllerTeamUpdateVO } from '#game/model/game/vo/PrototypeControllerTeamUpdateVO';
import type { PrototypeControllerVO } from '#game/model/game/vo/PrototypeControllerVO';
import type { UpdateGameAvatarEmojiVO } from '#game/model/game/vo/UpdateGameAvatarEmojiVO';
import type { UpdateGoalPoinsVO } from '#game/model/game/vo/UpdateGoalPoinsVO';
import type { GoldenBootIncrementAnimationVO } from '#game/model/goldenBoot/vo/GoldenBootIncrementAnimationVO';
import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';
import type { GoldenBootViewVO } from '#game/model/goldenBoot/vo/GoldenBootViewVO';
import type { LeaderboardGoldenBootViewVO } from '#game/model/goldenBoot/vo/LeaderboardGoldenBootViewVO';
import type { LeaderboardGlobalViewVO } from '#game/model/leaderboard/vo/LeaderboardGlobalViewVO';
import type { LeaderboardRoomUpdateTeamLevelVO } from '#game/model/leaderboard/vo/LeaderboardRoomUpdateTeamLevelVO';
import type { LeaderboardRoomViewVO } from '#game/model/leaderboard/vo/LeaderboardRoomViewVO';
import type { RankRange } from '#game/model/leaderboard/vo/RankRange';
import type { LobbyButtonNotificationVO } from '#game/model/lobby/vo/LobbyButtonNotificationVO';
import type { LobbyMatchListScrollVO } from '#game/model/lobby/vo/LobbyMatchListScrollVO';
import type { LobbyMatchListVO } from '#game/model/lobby/vo/LobbyMatchListVO';
import type { LobbyNavigationBarVO } from '#game/model/lobby/vo/LobbyNavigationBarVO';
import type { LobbyPlayerClaimTrophyVO } from '#game/model/lobby/vo/LobbyPlayerClaimTrophyVO';
import type { LobbyPlayerScreenVO } from '#game/model/lobby/vo/LobbyPlayerScreenVO';
import type { LobbyPlayerSkillsEditViewVO } from '#game/model/lobby/vo/LobbyPlayerSkillsEditViewVO';
import type { LobbyPlayerSkillsViewVO } from '#game/model/lobby/vo/LobbyPlayerSkillsViewVO';
import type { LobbyPlayerTrophiesVO } from '#game/model/lobby/vo/LobbyPlayerTrophiesVO';
import type { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import type { LobbyMatchRewardVO } from '#game/model/matchReward/vo/LobbyMatchRewardVO';
import type { NetworkError } from '#game/model/network/NetworkError';
import type { GameSocketContestMessage } from '#game/model/network/socket/messages';
import type { LobbyNewsMessageVO } from '#game/model/news/vo/LobbyNewsMessageVO';
import type {
  LeaderboardPenaltyViewVO,
  PenaltyLeaderboardScreenVO,
} from '#game/model/penalty/vo/LeaderboardPenaltyViewVO';
import type { PenaltyCollectRewardResponseVO } from '#game/model/penalty/vo/PenaltyCollectRewardResponseVO';
import type { PenaltyRewardScreenViewVO } from '#game/model/penalty/vo/PenaltyRewardScreenViewVO';
import type { PenaltyRewardScreenVO } from '#game/model/penalty/vo/PenaltyRewardScreenVO';
import type { PenaltyStandInQueueVO } from '#game/model/penalty/vo/PenaltyStandInQueueVO';
import type { LobbyScheduleListVO } from '#game/model/schedule/vo/LobbyScheduleListVO';
import type { RemovePlayerFromViewVO } from '#game/model/team/vo/RemovePlayerFromViewVO';
import type { TeamUpdatePlayerVO } from '#game/model/team/vo/TeamUpdatePlayerVO';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import type { SlideDirection } from '#game/view/component/SlidingUIComponent';
import type { MatchScreenType } from './MatchScreenType';
import type { OverlayScreenType } from './OverlayScreenType';
import type { PlayerScreenType } from './PlayerScreenType';
import type { PlayerTabType } from './PlayerTabType';

/**
 * As const reaches into the nested groups too and keeps each value a literal type, which the
 * computed keys in Bodies need. At run time an event is known by its string, not by its path in
 * this tree: MatchScreen.PENALTY_LEADERBOARD_CLICKED and PenaltyRoomScreen.LEADERBOARD_CLICKED are
 * two events because their strings differ. Before adding a name, check that its string is new
 * across all the notification objects, since two names with one string could not be told apart.
 */
export const LobbySceneNotifications = {
  LOAD_SCENE: 'lobbyLoadScene',
  SCENE_LOADED: 'lobbySceneLoaded',
  SCENE_CLOSED: 'lobbySceneClosed',
  CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED: 'lobbySceneChangeActiveOverlayScreenClicked',
  SET_ACTIVE_OVERLAY_SCREEN: 'lobbySceneSetActiveScreen',
  SET_LOWER_UI_ACTIVE: 'lobbySceneSetLowerUIActive',
  SET_ON_OVERLAY_SCREEN_CHANGE_NOTIFICATION: 'lobbySceneSetOnOverlayScreenChangeNotification',
  LOBBY_MINUTES_TIMER_TICK: 'lobbySceneMinutesTimerTick',
  SLIDE_UI: 'lobbySceneSlideUI',
  PREPARE_SLIDE_UI: 'lobbyScenePrepareSlideUI',
  SET_UI_ACTIVE: 'lobbySceneSetUIActive',
  SET_ACTIVE_MAIN_SCREEN: 'lobbySceneSetActiveMainScreen',
  OPEN_MATCH_SCREEN: 'lobbySceneOpenMatchScreen',
  UPDATE_LOBBY_CONTENT: 'lobbyUpdateContent',
  UPDATE_NAVIGATION_BAR_NOTIFICATION: 'lobbySceneUpdateNavigationBarNotification',
  UPDATE_NAVIGATION_BAR_DATA: 'lobbySceneUpdateNavigationBarData',
  SET_NAVIGATION_BAR_DATA: 'lobbySceneSetNavigationBarData',

  MatchScreen: {
    UPDATE: 'lobbySceneUpdateMatchScreen',
    SET_DATA: 'lobbySceneSetMatchScreenData',
    PLAY_MATCH_CLICKED: 'lobbySceneMatchPlayClicked',
    REWARD_CLAIM_CLICKED: 'lobbySceneMatchRewardClaimClicked',
    PLAY_SEGMENT_CLICKED: 'lobbySceneMatchSegmentPlayClicked',
    SET_SEGMENTS_DATA: 'lobbySceneMatchSetSegmentsData',
    UPDATE_SEGMENTS: 'lobbySceneMatchUpdateSegments',
    SEGMENT_BACK_CLICKED: 'lobbySceneMatchSegmentBackClicked',
    SET_ACTIVE_SCREEN: 'lobbySceneMatchSetActiveScreen',
    REWARD_COLLECT_CLICKED: 'lobbySceneMatchRewardCollectClicked',
    SET_REWARD: 'lobbySceneMatchSetReward',
    START_REWARD_SCENARIO: 'lobbySceneMatchStartRewardScenario',
    REMOVE_CONTEST_FROM_LIST: 'lobbySceneMatchRemoveContestFromList',
    TEAM_INFO_CLICKED: 'lobbySceneMatchTeamInfoClicked',
    ADD_FRIENDS_CLICKED: 'lobbySceneAddFriendsClicked',
    MATCH_INFO_CLICKED: 'lobbyMatchInfoClicked',
    SCROLL_MATCH_LIST: 'lobbyMatchScrollMatchList',
    QUICK_MATCH_INFO_CLICKED: 'lobbyMatchQuickMatchInfoClicked',
    PENALTY_INFO_CLICKED: 'lobbyMatchPenaltyInfoClicked',
    PENALTY_PLAY_CLICKED: 'lobbyMatchPenaltyPlayClicked',
    PENALTY_MULTIPLIER_CLICKED: 'lobbyPenaltyMultiplierClicked',
    PENALTY_LEADERBOARD_CLICKED: 'lobbyPenaltyLeaderboardClickedClicked',
    PENALTY_SET_MULTIPLIER: 'lobbyPenaltySetMultiplier',
    SET_PENALTY_RANK: 'lobbyPenaltySetRank',
    PENALTY_CLAIM_REWARD_CLICKED: 'lobbyPenaltyClaimRewardClicked',
  },

  TeamScreen: {
    UPDATE: 'lobbySceneUpdateTeamScreen',
    SET_DATA: 'lobbySceneSetTeamScreenData',
    UPDATE_PLAYER: 'lobbySceneTeamScreenUpdatePlayer',
    TRANSFERS_CLICKED: 'lobbySceneTeamTransfersClicked',
    REQUESTS_CLICKED: 'lobbySceneTeamRequestsClicked',
    TEAM_EDIT_CLICKED: 'lobbySceneTeamEditTeamClicked',
    MAKE_CAPTAIN_CLICKED: 'lobbySceneTeamMakeCaptainClicked',
    KICK_CLICKED: 'lobbySceneTeamKickClicked',
    CLOSE_PLAYER_EDIT_DIALOG: 'lobbySceneTeamClosePlayerEditDialog',
    EDIT_CONFIRMATION_CANCELED: 'lobbySceneEditConfirmationCanceled',
    SET_REQUEST_NOTIFICATIONS: 'lobbySceneTeamSetRequestNotificationCount',
  },

  PlayerScreen: {
    UPDATE: 'lobbySceneUpdatePlayerScreen',
    SET_SKILLS_DATA: 'lobbyScenePlayerSkillsData',
    UPDATE_SKILLS: 'lobbyScenePlayerUpdateSkills',
    UPDATE_GENERAL_INFO: 'lobbyScenePlayerUpdateGeneralInfo',
    SET_GENERAL_INFO_DATA: 'lobbyScenePlayerSetGeneralInfoData',
    SET_TROPHIES_DATA: 'lobbyScenePlayerSetTrophiesData',
    NAME_VALIDATION_SUCCESS: 'lobbySceneNameValidationSuccess',
    NAME_VALIDATION_FAILURE: 'lobbySceneNameValidationFailure',
    SHOW_NAME_WARNING: 'lobbySceneShowNameWarning',
    SET_PLAYER_EDIT_DATA: 'lobbySceneSetPlayerEditData',
    OPEN_PLAYER_EDIT_CLICKED: 'lobbySceneOpenPlayerEditScreen',
    CLOSE_PLAYER_EDIT_CLICKED: 'lobbySceneClosePlayerEditClicked',
    SET_ACTIVE_SCREEN: 'lobbyScenePlayerSetActiveScreen',
    APPLY_SKILLS_CLICKED: 'lobbyScenePlayerApplySkillsClicked',
    SETTINGS_CLICKED: 'lobbyScenePlayerSettingsClicked',
    TROPHY_REWARD_CLAIM_CLICKED: 'lobbyScenePlayerTrophyRewardClaimCLicked',
    SET_TROPHY_CLAIMED: 'lobbyScenePlayerSetTrophyClaimed',
    PLAY_TROPHY_REVEAL_ANIMATION: 'lobbyScenePlayerPlayTrophyRevealAnimation',
    PROFILE_TAB_CLICKED: 'lobbyScenePlayerProfileTabClicked',
    HISTORY_TAB_CLICKED: 'lobbyScenePlayerHistoryTabClicked',
    SET_ACTIVE_TAB: 'lobbyScenePlayerSetActiveTab',
    LEVEL_BONUS_INFO_CLICKED: 'lobbyScenePlayerLevelBonusInfoClicked',
  },

  ChatScreen: {
    UPDATE_CHAT: 'lobbySceneInitChat',
    MESSAGE_SEND_CLICKED: 'lobbySceneChatMessageSendClicked',
    SHOW_MESSAGE: 'lobbySceneChatShowMessage',
    SHOW_MULTIPLE_MESSAGES: 'lobbySceneChatShowMultipleMessages',
    SET_ENABLED: 'lobbySceneChatSetEnabled',
    UPDATE_USERNAME: 'lobbySceneChatUpdateUsername',
    CLEAR_EDITBOX: 'lobbySceneChatClearEditBox',
    SET_ONLINE_PLAYERS: 'lobbySceneChatSetOnlinePlayers',
    SET_TOTAL_PLAYERS: 'lobbySceneChatSetTotalPlayers',
    MESSAGES_SEEN: 'lobbySceneChatMessagesSeen',
    SET_TEAM_CAPTAIN: 'lobbySceneChatSetTeamCaptain',
  },

  LeaderboardRoom: {
    SET_DATA: 'lobbyLeaderboardRoomSetData',
    UPDATE: 'lobbyLeaderboardRoomUpdate',
    OPEN_CLICKED: 'lobbyLeaderboardRoomOpenClicked',
    OPEN: 'lobbyLeaderboardRoomOpen',
    CLOSE_CLICKED: 'lobbyLeaderboardRoomCloseClicked',
    UPDATE_TEAM_LEVEL: 'lobbyLeaderboardRoomUpdateTeamLevel',
    SET_ACTIVE_TAB: 'lobbyLeaderboardRoomSetActiveTab',
  },

  LeaderboardGlobal: {
    SET_DATA: 'lobbyLeaderboardGlobalSetData',
    SET_RANGE_DATA: 'lobbyLeaderboardGlobalSetRangeData',
    UPDATE: 'lobbyLeaderboardGlobalUpdate',
    LOAD_RANGE_DATA: 'lobbyLeaderboardGlobalLoadRangeData',
    OPEN_CLICKED: 'lobbyLeaderboardGlobalOpenClicked',
    CLOSE_CLICKED: 'lobbyLeaderboardGlobalCloseClicked',
  },

  GoldenBoot: {
    UPDATE: 'lobbyGoldenBootUpdate',
    UPDATE_HEADER: 'lobbyGoldenBootUpdateHeader',
    UPDATE_LEADERBOARD: 'lobbyGoldenBootUpdateLeaderboard',
    SET_DATA: 'lobbyGoldenBootSetData',
    SET_HEADER_DATA: 'lobbyGoldenBootSetHeaderData',
    SET_LEADERBOARD_DATA: 'lobbyGoldenBootSetLeaderboardData',
    OPEN_CLICKED: 'lobbyGoldenBootOpenClicked',
    CLOSE_CLICKED: 'lobbyGoldenBootCloseClicked',
    CHECK_GOLDEN_BOOT_INCREMENT: 'lobbyGoldenBootCheckIncrement',
    PLAY_GOLDEN_BOOT_INCREMENT_ANIMATION: 'lobbyGoldenBootPlayIncrementAnimation',
    UNLOCK_GOLDEN_PASS: 'lobbyGoldenBootUnlockGoldenPass',
    SET_ACTIVE_TAB_STATE: 'lobbyGoldenBootsSetActiveTabState',
    UPDATE_NOTIFICATION_ICON_COUNT: 'lobbyGoldenBootUpdateNotificationIconCount',
    SET_NOTIFICATION_ICON_COUNT: 'lobbyGoldenBootSetNotificationIconCount',
    SET_RANGE_DATA: 'lobbyLeaderboardGoldenBootSetRangeData',
    LOAD_RANGE_DATA: 'lobbyLeaderboardGoldenBootLoadRangeData',
    ACTIVATE_CLICKED: 'lobbyGoldenBootActivateClicked',
    COLLECT_CLICKED: 'lobbyGoldenBootCollectClicked',
    CLAIM_REWARD: 'lobbyGoldenBootClaimReward',
    OPEN_LEADERBOARD_TAB_CLICKED: 'lobbyGoldenBootOpenLeaderboardTabClicked',
    OPEN_REWARD_TAB_CLICKED: 'lobbyGoldenBootOpenRewardTabClicked',
    LEADERBOARD_PLAYER_INFO_CLICKED: 'lobbyGoldenBootLeaderboardPlayerInfoClicked',
  },

  TournamentScreen: {
    UPDATE: 'lobbyTournamentUpdate',
    SET_DATA: 'lobbyTournamentSetData',
    SET_SELECTED_DAY: 'lobbyTournamentSetSelectedDay',
    UPDATE_LIST: 'lobbyTournamentUpdateList',
    SET_LIST_DATA: 'lobbyTournamentSetListData',
    OPEN: 'lobbyTournamentOpen',
    OPEN_CLICKED: 'lobbyTournamentOpenClicked',
    CLOSE_CLICKED: 'lobbyTournamentCloseClicked',
    DAY_BUTTON_CLICKED: 'lobbyTournamentDayButtonClicked',
    MATCH_PLAY_CLICKED: 'lobbyTournamentMatchPlayClicked',
  },

  NewsScreen: {
    UPDATE: 'lobbyNewsScreenUpdate',
    SET_DATA: 'lobbyNewsScreenSetData',
    ADD_NEW_MESSAGE: 'lobbyNewsAddNewMessage',
    SET_MESSAGE_DATA: 'lobbyNewsSetMessageData',
    NEWS_SEEN: 'lobbyNewsScreenMessagesSeen',
    MESSAGE_CLICKED: 'lobbyNewsScrenMessageClicked',
  },

  Game: {
    TIME_OVER: 'gameControllerTimeOver',
    PLAY_ENVIRONMENT_AUDIO_LOOP: 'gamePlayEnvironmentAudioLoop',
    STOP_ENVIRONMENT_AUDIO_LOOP: 'gameStopEnvironmentAudioLoop',
    UPDATE_AFTER_RESUME_FROM_BACKGROUND: 'gameSceneUpdateAfterResumeFromBackground',
    PREPARE_GAME_CONTENT: 'gameScenePrepareGameContent',
    BACK_CLICKED: 'gameSceneBackClicked',
    DISABLE_GAME_CONTENT: 'gameSceneDisablegameContent',
    UPDATE: 'gameSceneUpdateController',
    UPDATE_ENEMY_TEAM: 'gameSceneUpdateEnemyTeam',
    SET_DATA: 'gameSceneSetControllerData',
    SET_ENEMY_TEAM_DATA: 'gameSceneSetEnemyTeamData',
    UPDATE_GAME_DISTANCE: 'gpdateGameDistance',
    UPDATE_MY_PLAYER_SCORE: 'gameSceneUpdateMyPlayerScore',
    SET_MY_PLAYER_SCORE: 'gameSceneSetMyPlayerScore',
    UPDATE_TEAM_PLAYER_DATA: 'gameSceneUpdateTeamPlayerData',
    SET_TEAM_PLAYER_DATA: 'gameSceneSetTeamPlayerData',
    SET_TEAM_PLAYER_EMOJI: 'gameSceneSetTeamEmojiData',
    REMOVE_PLAYER_FROM_VIEW: 'gameSceneRemovePlayerFromView',
    SET_TEAMMATE_APPEARANCE: 'gameSceneSetTeammateAppearance',
    PLAY_AUDIO_LOOP: 'gameScenePlayAudioLoop',
    STOP_AUDIO_LOOP: 'gameSceneStopAudioLoop',
    FADE_IN_AUDIO_LOOP: 'gameSceneFadeInAudioLoop',
    FADE_OUT_AUDIO_LOOP: 'gameSceneFadeOutAudioLoop',
    UPDATE_GOAL_POINTS_VIEW: 'gameSceneUpdateGoalPointsView',
    HANDLE_GOAL_ICON_MOVEMENT_COMPLETED: 'gameSceneHandleGoalIconMovementCompleted',
    RETURN_BALL_TO_PLAYER: 'gameSceneReturnBallToPlayer',
    START_PASS_ACTION: 'gameSceneStartPassAction',
    START_VERSUS_ACTION: 'gameSceneStartVersusAction',
    RETURN_FROM_VERSUS: 'gameSceneReturnFromVersus',
    CLEAR: 'gameSceneClear',
  },

  PenaltyRoomScreen: {
    LEADERBOARD_CLICKED: 'lobbyPenaltyLeaderboardClicked',
    STAND_IN_QUEUE: 'lobbyPenaltyStandInQueue',
    SHOW_REWARDS: 'lobbyPenaltyShowRewards',
    OPEN_LEADERBOARD: 'lobbyPenaltyOpenLeaderboard',
    CLOSE_CLICKED: 'lobbyPenaltyCloseClicked',
    OPEN: 'lobbyPenaltyOpen',
    STOP_QUEUE_TIMER: 'lobbyPenaltyStopQueueTimer',
    SET_RANGE_DATA: 'lobbyPenaltyLeaderboardSetRangeData',
    LOAD_RANGE_DATA: 'lobbyPenaltyLeaderboardLoadRangeData',
    SET_LEADERBOARD_DATA: 'lobbyPenaltyLeaderboardSetLeaderboardData',
    UPDATE_LEADERBOARD: 'lobbyPenaltyLeaderboardUpdateLeaderboard',
    SET_ONLINE_DATA: 'lobbyPenaltySetOnlineData',
  },

  PenaltyRewardScreen: {
    SET_DATA: 'lobbyPenaltyRewardsSetData',
    COLLECT_CLICKED: 'lobbyPenaltyRewardsCollectClicked',
    START_REWARD_SCENARIO: 'lobbyPenaltyRewardsStartRewardScenario',
  },

  GroupPlayoffScreen: {
    OPEN: 'lobbyGroupPlayoffOpen',
    UPDATE: 'lobbyGroupPlayoffUpdate',
    SET_HEADER_DATA: 'lobbyGroupPlayoffSetHeaderData',
    UPDATE_GROUP_SCREEN: 'lobbyGroupPlayoffUpdateGroupScreen',
    SET_GROUP_DAY: 'lobbyGroupPlayoffSetGroupDay',
    SET_GROUP_SCHEDULE: 'lobbyGroupPlayoffSetGroupSchedule',
    SET_GROUP_SCHEDULE_DAYS: 'lobbyGroupPlayoffSetGroupScheduleDays',
    SET_GROUP_LEADERBOARD: 'lobbyGroupPlayoffSetGroupLeaderboard',
    UPDATE_PLAYOFF_SCREEN: 'lobbyGroupPlayoffUpdatePlayoffScreen',
    SET_PLAYOFF_DAY: 'lobbyGroupPlayoffSetPlayoffDay',
    SET_PLAYOFF_SCHEDULE: 'lobbyGroupPlayoffSetPlayoffSchedule',
    SET_PLAYOFF_SCHEDULE_DAYS: 'lobbyGroupPlayoffSetPlayoffScheduleDays',
    SET_HEADER_GROUP: 'lobbyGroupPlayoffSetHeaderGroup',
    SET_ACTIVE_TAB: 'lobbyGroupPlayoffSetActiveTab',
    OPEN_CLICKED: 'lobbyGroupPlayoffOpenClicked',
    CLOSE_CLICKED: 'lobbyGroupPlayoffCloseClicked',
    TAB_CLICKED: 'lobbyGroupPlayoffTabClicked',
    MATCH_PLAY_CLICKED: 'lobbyGroupPlayoffMatchPlayClicked',
    GROUP_DAY_BUTTON_CLICKED: 'lobbyGroupPlayoffGroupDayButtonClicked',
    PLAYOFF_DAY_BUTTON_CLICKED: 'lobbyGroupPlayoffPlayoffDayButtonClicked',
    GROUP_SELECT_CLICKED: 'lobbyGroupPlayoffGroupSelectClicked',
  },
} as const;

/**
 * Merges the entries into the engine's Bodies interface and leaves nothing at run time. Each key
 * is computed from the constant, so changing a string moves its entry along with it, while
 * deleting or renaming a constant without its entry stops the build.
 */
declare module '#engine/framework/Notification' {
  // Entries stand in no fixed order and groups are interleaved, so search for the full path before
  // adding one: TournamentScreen.MATCH_PLAY_CLICKED, for example, sits far from the other
  // tournament entries. Names with no entry here, such as SCENE_CLOSED or Game.CLEAR, get no body
  // type from this declaration.
  interface Bodies {
    /**
     * Carries a MatchType, as do the OPEN_CLICKED entries of LeaderboardRoom and
     * GroupPlayoffScreen, so one argument type fits all three; the OPEN_CLICKED names of the
     * global leaderboard and the golden boot have no entry.
     */
    [LobbySceneNotifications.TournamentScreen.OPEN_CLICKED]: MatchType;
    [LobbySceneNotifications.TournamentScreen.SET_DATA]: LobbyTournamentVO;
    [LobbySceneNotifications.TournamentScreen.SET_LIST_DATA]: LobbyScheduleListVO;
    [LobbySceneNotifications.TournamentScreen.UPDATE_LIST]: number;
    [LobbySceneNotifications.TournamentScreen.SET_SELECTED_DAY]: number;
    /**
     * The click, SET_SELECTED_DAY and UPDATE_LIST all carry bare numbers, so sending one value
     * under the wrong name of the three still compiles.
     */
    [LobbySceneNotifications.TournamentScreen.DAY_BUTTON_CLICKED]: number;
    /**
     * Group and playoff days have separate events for the click and for the set, four in all, each
     * with a bare number. Passing a group day to a playoff event therefore compiles, and only the
     * name keeps the two apart.
     */
    [LobbySceneNotifications.GroupPlayoffScreen.GROUP_DAY_BUTTON_CLICKED]: number;
    [LobbySceneNotifications.GroupPlayoffScreen.PLAYOFF_DAY_BUTTON_CLICKED]: number;
    [LobbySceneNotifications.GroupPlayoffScreen.SET_GROUP_DAY]: number;
    [LobbySceneNotifications.GroupPlayoffScreen.SET_PLAYOFF_DAY]: number;
    /**
     * The same enum goes with the click and with SET_ACTIVE_TAB, so the clicked tab can be passed
     * on unchanged.
     */
    [LobbySceneNotifications.GroupPlayoffScreen.TAB_CLICKED]: GroupPlayOffTabType;
    [LobbySceneNotifications.GroupPlayoffScreen.SET_ACTIVE_TAB]: GroupPlayOffTabType;
    [LobbySceneNotifications.GroupPlayoffScreen.GROUP_SELECT_CLICKED]: string;
    [LobbySceneNotifications.GroupPlayoffScreen.MATCH_PLAY_CLICKED]: string;
    [LobbySceneNotifications.GroupPlayoffScreen.SET_HEADER_DATA]: GroupHeaderViewVO;
    /**
     * Undefined is a legal body, so code that formats the group has to check for it first.
     */
    [LobbySceneNotifications.GroupPlayoffScreen.SET_HEADER_GROUP]: string | undefined;
    /**
     * Reuses the view type of LeaderboardRoom.SET_DATA, so a change to that type reaches both
     * screens.
     */
    [LobbySceneNotifications.GroupPlayoffScreen.SET_GROUP_LEADERBOARD]: LeaderboardRoomViewVO;
    [LobbySceneNotifications.GroupPlayoffScreen.SET_GROUP_SCHEDULE_DAYS]: GroupScheduleDaysVO;
    [LobbySceneNotifications.GroupPlayoffScreen.SET_PLAYOFF_SCHEDULE_DAYS]: GroupScheduleDaysVO;
    /**
     * Undefined is allowed for the group schedule but not for the playoff schedule below, so a
     * handler taken over from the playoff side needs an extra check here.
     */
    [LobbySceneNotifications.GroupPlayoffScreen.SET_GROUP_SCHEDULE]: LobbyScheduleListVO | undefined;
    [LobbySceneNotifications.GroupPlayoffScreen.SET_PLAYOFF_SCHEDULE]: LobbyScheduleListVO;
    [LobbySceneNotifications.SCENE_LOADED]: Node;
    /**
     * The click carries a bare OverlayScreenType, while SET_ACTIVE_OVERLAY_SCREEN is typed with
     * LobbySetActiveScreenVO. The bodies differ in type, so the click is not simply repeated under
     * the other name.
     */
    [LobbySceneNotifications.CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED]: OverlayScreenType;
    [LobbySceneNotifications.SET_ACTIVE_MAIN_SCREEN]: LobbySetActiveScreenVO;
    [LobbySceneNotifications.SET_ACTIVE_OVERLAY_SCREEN]: LobbySetActiveScreenVO;
    /**
     * Any string fits, not just a name from these objects, so the compiler does not catch a
     * misspelling. Null is the other legal value and has to be told apart from a string.
     */
    [LobbySceneNotifications.SET_ON_OVERLAY_SCREEN_CHANGE_NOTIFICATION]: string | null;
    [LobbySceneNotifications.SET_LOWER_UI_ACTIVE]: boolean;
    [LobbySceneNotifications.SET_NAVIGATION_BAR_DATA]: LobbyNavigationBarVO;
    [LobbySceneNotifications.MatchScreen.SET_DATA]: LobbyMatchListVO;
    /**
     * A match is named by a string and a segment, in the next entry, by a number, so the two play
     * clicks cannot share a handler argument.
     */
    [LobbySceneNotifications.MatchScreen.PLAY_MATCH_CLICKED]: string;
    [LobbySceneNotifications.MatchScreen.PLAY_SEGMENT_CLICKED]: number;
    [LobbySceneNotifications.MatchScreen.REWARD_CLAIM_CLICKED]: string;
    [LobbySceneNotifications.MatchScreen.TEAM_INFO_CLICKED]: string;
    /**
     * Carries the MatchType, not a string like TEAM_INFO_CLICKED, so it cannot single out one
     * match among several of that type.
     */
    [LobbySceneNotifications.MatchScreen.MATCH_INFO_CLICKED]: MatchType;
    [LobbySceneNotifications.MatchScreen.SCROLL_MATCH_LIST]: LobbyMatchListScrollVO;
    [LobbySceneNotifications.MatchScreen.PENALTY_SET_MULTIPLIER]: number;
    /**
     * Three outcomes fit the type: a number, null and undefined. A test such as rank == null
     * catches both empty ones and still lets 0 through, which !rank would not.
     */
    [LobbySceneNotifications.MatchScreen.SET_PENALTY_RANK]: number | null | undefined;
    [LobbySceneNotifications.PenaltyRoomScreen.SET_ONLINE_DATA]: number;
    /**
     * The full screen has its own type here, while SET_RANGE_DATA uses LeaderboardPenaltyViewVO;
     * the global leaderboard uses one type for both.
     */
    [LobbySceneNotifications.PenaltyRoomScreen.SET_LEADERBOARD_DATA]: PenaltyLeaderboardScreenVO;
    /**
     * Asks for part of the table by RankRange, the request type that the global and golden boot
     * tables use as well. SET_RANGE_DATA is a separate event, so the request and the data for it
     * are handled in different places.
     */
    [LobbySceneNotifications.PenaltyRoomScreen.LOAD_RANGE_DATA]: RankRange;
    [LobbySceneNotifications.PenaltyRoomScreen.SET_RANGE_DATA]: LeaderboardPenaltyViewVO;
    [LobbySceneNotifications.PenaltyRoomScreen.STAND_IN_QUEUE]: PenaltyStandInQueueVO;
    /**
     * PenaltyRewardScreenVO and PenaltyRewardScreenViewVO differ by one word: this event carries
     * the first, PenaltyRewardScreen.SET_DATA the second.
     */
    [LobbySceneNotifications.PenaltyRoomScreen.SHOW_REWARDS]: PenaltyRewardScreenVO;
    [LobbySceneNotifications.PenaltyRewardScreen.SET_DATA]: PenaltyRewardScreenViewVO;
    /**
     * Shares its member name with MatchScreen.START_REWARD_SCENARIO but carries the collect
     * response instead of a ContestRewardVO, so the two need handlers of their own.
     */
    [LobbySceneNotifications.PenaltyRewardScreen.START_REWARD_SCENARIO]: PenaltyCollectRewardResponseVO;
    [LobbySceneNotifications.LeaderboardRoom.OPEN_CLICKED]: MatchType;
    [LobbySceneNotifications.LeaderboardRoom.SET_DATA]: LeaderboardRoomViewVO;
    [LobbySceneNotifications.LeaderboardRoom.SET_ACTIVE_TAB]: LeaderboardRoomTabType;
    [LobbySceneNotifications.LeaderboardGlobal.SET_DATA]: LeaderboardGlobalViewVO;
    /**
     * Same type as SET_DATA, so nothing in the type tells a full view from a range; the receiver
     * has to go by the event name.
     */
    [LobbySceneNotifications.LeaderboardGlobal.SET_RANGE_DATA]: LeaderboardGlobalViewVO;
    [LobbySceneNotifications.LeaderboardGlobal.LOAD_RANGE_DATA]: RankRange;
    [LobbySceneNotifications.TournamentScreen.MATCH_PLAY_CLICKED]: string;
    [LobbySceneNotifications.GroupPlayoffScreen.OPEN_CLICKED]: MatchType;
    /**
     * The count comes as a plain number, 0 included; undefined is not allowed here, unlike in
     * TeamScreen.SET_REQUEST_NOTIFICATIONS.
     */
    [LobbySceneNotifications.GoldenBoot.SET_NOTIFICATION_ICON_COUNT]: number;
    [LobbySceneNotifications.GoldenBoot.SET_DATA]: GoldenBootViewVO;
    /**
     * REWARD is 1 and LEADERBOARD is 2 in this enum, but in LeaderboardRoomTabType LEADERBOARD is
     * 1, so carrying a raw number from one to the other would pick the wrong tab.
     */
    [LobbySceneNotifications.GoldenBoot.SET_ACTIVE_TAB_STATE]: GoldenBootTabType;
    [LobbySceneNotifications.GoldenBoot.PLAY_GOLDEN_BOOT_INCREMENT_ANIMATION]: GoldenBootIncrementAnimationVO;
    /**
     * Collect and claim carry the same identifier, so the body of the click can be passed on
     * unchanged. GoldenBootNotifications.CLAIM_REWARD takes that type as well, but is another
     * event: its string is 'goldenBootClaimReward', without 'lobby' in front.
     */
    [LobbySceneNotifications.GoldenBoot.COLLECT_CLICKED]: GoldenBootRewardIdentifierVO;
    [LobbySceneNotifications.GoldenBoot.CLAIM_REWARD]: GoldenBootRewardIdentifierVO;
    [LobbySceneNotifications.GoldenBoot.SET_LEADERBOARD_DATA]: LeaderboardGoldenBootViewVO;
    [LobbySceneNotifications.GoldenBoot.SET_RANGE_DATA]: LeaderboardGoldenBootViewVO;
    [LobbySceneNotifications.GoldenBoot.LOAD_RANGE_DATA]: RankRange;
    [LobbySceneNotifications.GoldenBoot.LEADERBOARD_PLAYER_INFO_CLICKED]: string;
    [LobbySceneNotifications.MatchScreen.SET_ACTIVE_SCREEN]: MatchScreenType;
    /**
     * Failure brings the NetworkError, while NAME_VALIDATION_SUCCESS has no body entry and
     * SHOW_NAME_WARNING takes plain text. The error has to be turned into a message before it can
     * be shown that way.
     */
    [LobbySceneNotifications.PlayerScreen.NAME_VALIDATION_FAILURE]: NetworkError;
    /**
     * Both slide events take the same direction type, which is imported from a view component; as
     * a type-only import it does not pull that component in.
     */
    [LobbySceneNotifications.SLIDE_UI]: SlideDirection;
    [LobbySceneNotifications.PREPARE_SLIDE_UI]: SlideDirection;
    [LobbySceneNotifications.SET_UI_ACTIVE]: boolean;
    /**
     * One message per event; SHOW_MULTIPLE_MESSAGES takes an array of the same type, and an empty
     * array fits it.
     */
    [LobbySceneNotifications.ChatScreen.SHOW_MESSAGE]: LobbyChatMessageVO;
    /**
     * The body is the socket's contest message itself, whereas SET_TEAM_PLAYER_DATA carries a
     * GamePlayerAvatarVO. A change to the socket message type therefore reaches the handlers of
     * this event directly.
     */
    [LobbySceneNotifications.Game.UPDATE_TEAM_PLAYER_DATA]: GameSocketContestMessage;
    [LobbySceneNotifications.Game.SET_TEAM_PLAYER_EMOJI]: UpdateGameAvatarEmojiVO;
    /**
     * Carries just a string, so the receiver has to find the entry by it, and may find none.
     */
    [LobbySceneNotifications.MatchScreen.REMOVE_CONTEST_FROM_LIST]: string;
    [LobbySceneNotifications.Game.UPDATE_GOAL_POINTS_VIEW]: UpdateGoalPoinsVO;
    [LobbySceneNotifications.Game.TIME_OVER]: FinishSegmentVO;
    [LobbySceneNotifications.PlayerScreen.SHOW_NAME_WARNING]: string;
    [LobbySceneNotifications.PlayerScreen.SET_GENERAL_INFO_DATA]: LobbyPlayerScreenVO;
    [LobbySceneNotifications.PlayerScreen.SET_SKILLS_DATA]: LobbyPlayerSkillsViewVO;
    [LobbySceneNotifications.PlayerScreen.APPLY_SKILLS_CLICKED]: LobbyPlayerSkillsEditViewVO;
    [LobbySceneNotifications.PlayerScreen.SET_TROPHIES_DATA]: LobbyPlayerTrophiesVO;
    /**
     * The click and SET_TROPHY_CLAIMED share one type, so the object from the click can be reused
     * to mark the same trophy.
     */
    [LobbySceneNotifications.PlayerScreen.TROPHY_REWARD_CLAIM_CLICKED]: LobbyPlayerClaimTrophyVO;
    [LobbySceneNotifications.PlayerScreen.SET_TROPHY_CLAIMED]: LobbyPlayerClaimTrophyVO;
    [LobbySceneNotifications.PlayerScreen.SET_ACTIVE_SCREEN]: PlayerScreenType;
    [LobbySceneNotifications.PlayerScreen.SET_ACTIVE_TAB]: PlayerTabType;
    /**
     * The scenario starts from a ContestRewardVO, but SET_REWARD takes a LobbyMatchRewardVO, so a
     * step between them has to make the one from the other.
     */
    [LobbySceneNotifications.MatchScreen.START_REWARD_SCENARIO]: ContestRewardVO;
    [LobbySceneNotifications.MatchScreen.SET_REWARD]: LobbyMatchRewardVO;
    [LobbySceneNotifications.UPDATE_NAVIGATION_BAR_NOTIFICATION]: LobbyButtonNotificationVO;
    /**
     * A single message can come by this event or by SET_MESSAGE_DATA, both with the same type,
     * while SET_DATA takes a list that may be empty.
     */
    [LobbySceneNotifications.NewsScreen.ADD_NEW_MESSAGE]: LobbyNewsMessageVO;
    [LobbySceneNotifications.NewsScreen.SET_DATA]: LobbyNewsMessageVO[];
    [LobbySceneNotifications.NewsScreen.SET_MESSAGE_DATA]: LobbyNewsMessageVO;
    [LobbySceneNotifications.NewsScreen.MESSAGE_CLICKED]: string;
    /**
     * Sending uses a type of its own, not the LobbyChatMessageVO that SHOW_MESSAGE takes, so the
     * click's body is not what the chat view is given to show.
     */
    [LobbySceneNotifications.ChatScreen.MESSAGE_SEND_CLICKED]: LobbyChatSendMessageVO;
    [LobbySceneNotifications.ChatScreen.SHOW_MULTIPLE_MESSAGES]: LobbyChatMessageVO[];
    [LobbySceneNotifications.ChatScreen.SET_ENABLED]: boolean;
    /**
     * Online and total counts come in separate events, so a receiver that shows both has to keep
     * the last value of each.
     */
    [LobbySceneNotifications.ChatScreen.SET_ONLINE_PLAYERS]: number;
    [LobbySceneNotifications.ChatScreen.SET_TOTAL_PLAYERS]: number;
    [LobbySceneNotifications.ChatScreen.SET_TEAM_CAPTAIN]: LobbyChatTeamCaptainUpdatedVO;
    /**
     * A small change with its own type, so a new team level need not come as a whole
     * LeaderboardRoomViewVO.
     */
    [LobbySceneNotifications.LeaderboardRoom.UPDATE_TEAM_LEVEL]: LeaderboardRoomUpdateTeamLevelVO;
    [LobbySceneNotifications.Game.REMOVE_PLAYER_FROM_VIEW]: RemovePlayerFromViewVO;
    [LobbySceneNotifications.TeamScreen.SET_DATA]: TeamViewVO;
    /**
     * The captain and kick clicks both carry just a string. EDIT_CONFIRMATION_CANCELED has no
     * entry, so a cancel does not say in a typed body which of the two it ends.
     */
    [LobbySceneNotifications.TeamScreen.MAKE_CAPTAIN_CLICKED]: string;
    [LobbySceneNotifications.TeamScreen.KICK_CLICKED]: string;
    [LobbySceneNotifications.TeamScreen.UPDATE_PLAYER]: TeamUpdatePlayerVO;
    [LobbySceneNotifications.ChatScreen.UPDATE_USERNAME]: LobbyChatUsernameUpdatedVO;
    [LobbySceneNotifications.Game.SET_TEAMMATE_APPEARANCE]: GamePlayerAvatarAppearanceUpdate;
    /**
     * Undefined fits as well as 0. Both are falsy, so a handler that treats them differently has
     * to compare with undefined explicitly.
     */
    [LobbySceneNotifications.TeamScreen.SET_REQUEST_NOTIFICATIONS]: number | undefined;
    /**
     * The goal points icon has a payload type of its own here, while
     * FlyingIconNotifications.MOVEMENT_COMPLETED carries a FlyingIconEventVO; keep the two bodies
     * apart when handling the end of a flight.
     */
    [LobbySceneNotifications.Game.HANDLE_GOAL_ICON_MOVEMENT_COMPLETED]: FlyingGoalPointIconPayloadVO;
    /**
     * The boolean has to be read: false is a legal body too, so the arrival of the event alone
     * does not settle what is wanted.
     */
    [LobbySceneNotifications.Game.DISABLE_GAME_CONTENT]: boolean;
    [LobbySceneNotifications.Game.SET_DATA]: PrototypeControllerVO;
    [LobbySceneNotifications.Game.SET_ENEMY_TEAM_DATA]: PrototypeControllerTeamUpdateVO;
    /**
     * True, false and undefined all fit, and a plain truth test treats false and undefined alike.
     */
    [LobbySceneNotifications.Game.UPDATE_GAME_DISTANCE]: boolean | undefined;
    [LobbySceneNotifications.Game.SET_MY_PLAYER_SCORE]: number;
    [LobbySceneNotifications.Game.SET_TEAM_PLAYER_DATA]: GamePlayerAvatarVO;
    /**
     * Of the versus pair only the start has a body, a string; RETURN_FROM_VERSUS has no entry, so
     * a receiver that needs the string on return has to keep it.
     */
    [LobbySceneNotifications.Game.START_VERSUS_ACTION]: string;
  }
}
