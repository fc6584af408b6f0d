/*
 * Describes the requests that the game makes to its back-end as one table, keyed by request type.
 * Each row joins a service, a path and, where given, a parser class for the answer and
 * notifications for success and failure. The service helpers come first, because the rows are
 * built by calling their get, post and lookUp methods while the module loads. The option objects
 * that several rows share must also exist before the table. Parsers are handed over as classes,
 * not instances. Many parsers and notifications occur in more than one row, so changing one of
 * them can reach several requests.
 */
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { ChatNotifications } from '#game/constants/chat/ChatNotifications';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { CupNotifications } from '#game/constants/cup/CupNotifications';
import { GroupPlayoffNotifications } from '#game/constants/cup/GroupPlayoffNotifications';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { FeatureNotifications } from '#game/constants/feature/FeatureNotifications';
import { GameNotifications } from '#game/constants/game/GameNotifications';
import { GoldenBootNotifications } from '#game/constants/goldenBoot/GoldenBootNotifications';
import { LeaderboardNotifications } from '#game/constants/leaderboard/LeaderboardNotifications';
import { LeagueNotifications } from '#game/constants/league/LeagueNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { DuelMinigameNotifications } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { PresentNotifications } from '#game/constants/minigame/present/PresentNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { NewsNotifications } from '#game/constants/news/NewsNotifications';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { SocialShareNotifications } from '#game/constants/sharing/SocialShareNotifications';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import { PurchaseNotifications } from '#game/constants/store/PurchaseNotifications';
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UserNotifications } from '#game/constants/user/UserNotifications';
import { GetChatMessagesResponseParser } from './parsers/chat/GetChatMessagesResponseParser';
import { ContestInfoResponseParser } from './parsers/contest/ContestInfoResponseParser';
import { ContestRewardParser } from './parsers/contest/ContestRewardParser';
import { ContestsResponseParser } from './parsers/contest/ContestsResponseParser';
import { EnterSegmentResponseParser } from './parsers/contest/EnterSegmentResponseParser';
import { CupResponseParser } from './parsers/cup/CupResponseParser';
import { GroupPlayoffResponseParser } from './parsers/cup/GroupPlayoffResponseParser';
import { DailyBonusCheckResponseParser } from './parsers/dailyBonus/DailyBonusCheckResponseParser';
import { DailyBonusCollectResponseParser } from './parsers/dailyBonus/DailyBonusCollectResponseParser';
import { FeatureParser } from './parsers/feature/FeatureParser';
import { GameConfigParser } from './parsers/game/GameConfigParser';
import { GoResponseParser } from './parsers/game/GoResponseParser';
import { GoldenBootClaimRewardResponseParser } from './parsers/goldenBoot/GoldenBootClaimRewardResponseParser';
import { GoldenBootGetLeaderboardResponseParser } from './parsers/goldenBoot/GoldenBootGetLeaderboardResponseParser';
import { GoldenBootSeasonResponseParser } from './parsers/goldenBoot/GoldenBootSeasonResponseParser';
import { GlobalLeaderboardParser } from './parsers/leaderboard/GlobalLeaderboardParser';
import { LeaderboardRoomParser } from './parsers/leaderboard/LeaderboardRoomParser';
import { LeagueRoomResponseParser } from './parsers/league/LeagueRoomResponseParser';
import { DuelMinigameParser } from './parsers/minigame/DuelMinigameParser';
import { GateShotParser } from './parsers/minigame/GateShotParser';
import { PassMinigameParser } from './parsers/minigame/PassMinigameParser';
import { ClaimNewsMessageRewardResponseParser } from './parsers/news/ClaimNewsMessageRewardResponseParser';
import { GetAllNewsResponseParser } from './parsers/news/GetAllNewsResponseParser';
import { NewsMessageParser } from './parsers/news/NewsMessageParser';
import { PenaltyCollectRewardResponseParser } from './parsers/penalty/PenaltyCollectRewardResponseParser';
import { PenaltyGameFinishResponseParser } from './parsers/penalty/PenaltyGameFinishResponseParser';
import { PenaltyGameResponseParser } from './parsers/penalty/PenaltyGameResponseParser';
import { PenaltyJoinQueueResponseParser } from './parsers/penalty/PenaltyJoinQueueResponseParser';
import { PenaltyLeaderboardResponseParser } from './parsers/penalty/PenaltyLeaderboardResponseParser';
import { GetPlayerResponseParser } from './parsers/player/GetPlayerResponseParser';
import { PlayerConfigParser } from './parsers/player/PlayerConfigParser';
import { GetScoreResponseParser } from './parsers/score/GetScoreResponseParser';
import { ClaimSeasonRewardResponseParser } from './parsers/season/ClaimSeasonRewardResponseParser';
import { SeasonInfoResponseParser } from './parsers/season/SeasonInfoResponseParser';
import { GetReferralKeyResponseParser } from './parsers/sharing/GetReferralKeyResponseParser';
import { ClaimLiveMatchRewardResponseParser } from './parsers/startBonus/ClaimLiveMatchRewardResponseParser';
import { LiveMatchCheckRewardResponseParser } from './parsers/startBonus/LiveMatchCheckRewardResponseParser';
import { GetStoreConfigResponseParser } from './parsers/store/GetStoreConfigResponseParser';
import { PersonalOfferClosedResponseParser } from './parsers/store/PersonalOfferClosedResponseParser';
import { PurchaseVerifyResponseParser } from './parsers/store/PurchaseVerifyResponseParser';
import { AcceptTeamApplicationResponseParser } from './parsers/team/AcceptTeamApplicationResponseParser';
import { ApplyTeamResponseParser } from './parsers/team/ApplyTeamResponseParser';
import { GetTeamApplicationsResponseParser } from './parsers/team/GetTeamApplicationsResponseParser';
import { GetTeamSampleResponseParser } from './parsers/team/GetTeamSampleResponseParser';
import { GetTransfersResponseParser } from './parsers/team/GetTransfersResponseParser';
import { TeamConfigResponseParser } from './parsers/team/TeamConfigResponseParser';
import { TeamCreationValidateStringsResponseParser } from './parsers/team/TeamCreationValidateStringsResponseParser';
import { TeamInfoParser } from './parsers/team/TeamInfoParser';
import { TeamUpdateResponseParser } from './parsers/team/TeamUpdateResponseParser';
import { TutorialResponseParser } from './parsers/tutorial/TutorialResponseParser';
import { FaceResponseParser } from './parsers/user/FaceResponseParser';
import { LoginResponseParser } from './parsers/user/LoginResponseParser';
import { MergeAccountsReponseParser } from './parsers/user/MergeAccountsReponseParser';
import { ValidateCredentialsReponseParser } from './parsers/user/ValidateCredentialsReponseParser';
import { SILENT, service } from './RequestRow';

/**
 * Serves the login and account rows. Their paths do not name the service: '/delete' and '/reset'
 * say nothing about users by themselves, so a path has meaning only together with the helper it is
 * called on. Fetching the referral key is the one get here; the other rows are posts. Deleting and
 * resetting an account pass no options at all, so they name neither a parser nor a notification.
 * Updating the user data names notifications but no parser, and its outcome is announced as a name
 * validation, so the screen that listens for those two also depends on this row.
 */
const user = service('userService');
/**
 * Carries the largest share of the table, from player and teams to cups, news, penalty game and
 * tutorial, so its paths start with the area, as in '/team/join'. All three methods occur here,
 * and the choice is not tied to the parser: the player's own team is a get and another team's info
 * a lookUp, yet both use TeamInfoParser. The national, winners' and world cup groups show how rows
 * share notifications: the three playoff rooms announce the same success and the same error. A
 * listener cannot tell from the notification's name which of these requests was answered.
 */
const game = service('gameService');
/**
 * Has a single row, the one that fetches the score. Its parser has a second use outside this
 * table: TeamUpdateResponseParser holds its own instance and calls parseScore for the gold in a
 * team update. A change to how GetScoreResponseParser reads a score therefore shows in both
 * answers, although only one of them belongs to this service. Rewards and bonuses that are claimed
 * elsewhere do not pass through here; their rows sit on the game or contest service with parsers
 * of their own.
 */
const score = service('scoreService');
/**
 * Covers the store: validating a payment, fetching the store configuration and reporting a closed
 * personal offer. The validation is the one row outside the reports that sets outlivesReload, so
 * keep that flag when editing its options. It names no failure notification, while the other two
 * rows name one each. The path '/config' here is the store's configuration and differs from
 * '/game/config', '/player/config' and '/team/config', which belong to the game service; moving a
 * row to another helper without adapting the path would address something else.
 */
const payment = service('paymentService');
/**
 * Takes the reports on events, crashes and new users, all of them posts without a parser. Four of
 * the five rows use the shared report options; the general event spreads them into an object of
 * its own, with equal content. The new-user report stands apart: it names the same notification
 * for success and for failure, so whoever waits for it hears that the report is over, but cannot
 * learn the outcome from the name. As it does not take the shared options, it does not set
 * outlivesReload either.
 */
const funnel = service('funnelService');
/**
 * Used by one row, the debug log. The name 'debug' has no "Service" at its end, unlike the other
 * seven, and must stay as written, because it is passed on as the service's name. The row states
 * its silent failure inline and does not take the shared report options, since those would also
 * set outlivesReload. It is listed among the reports by subject, but a change to the shared
 * options does not affect it.
 */
const debug = service('debug');
/**
 * Handles the seven contest rows, whose paths all begin with '/contests/'. The table section they
 * stand in is mixed: season, league and trophy rows next to them go to the game service, so check
 * the helper and not the heading when adding a row. The start bonus takes two requests, a lookUp
 * that checks for the reward and a post that claims it; the check names a failure notification and
 * the claim does not. ContestInfoResponseParser is also used by TutorialResponseParser for goal
 * points, so its changes reach the tutorial as well.
 */
const contest = service('contestService');
/**
 * Has one row, the lookUp that fetches chat messages, with a parser and separate notifications for
 * success and failure. The news rows in the same section use the game service, and so does the
 * captain's message, whose path is '/news/sendCaptainMessage'. A request that looks like chat by
 * its name may therefore still belong to the other helper.
 */
const chat = service('chatService');

/**
 * One object shared by the five login rows, so Facebook, Google, Apple, guest and stage guest
 * logins are told apart only by request type and path. Their answers go through the same parser
 * and raise the same two notifications, which lets the code after a login ignore how the player
 * signed in. An edit here changes all five at once; a login that needs a different notification
 * needs its own options, for instance a spread of this object with one field replaced.
 * LoginResponseParser reads its answer without a null check, so each of these paths must deliver a
 * body.
 */
const login = {
  parser: LoginResponseParser,
  success: ApplicationNotifications.LOGIN_REQUEST_RECEIVED,
  failure: ApplicationNotifications.LOGIN_REQUEST_FAILED,
};

/**
 * Shared by the reports that raise no failure notification and set outlivesReload. It has no
 * parser and no success entry, so a row using it announces no result by name. The const assertion
 * keeps the flag's type as the literal true and makes the fields read-only for the type checker,
 * which suits an object that several rows hold by reference. Rows such as the emoji choice or the
 * captain's message write the silent failure themselves, because taking this object would give
 * them outlivesReload too.
 */
const report = { failure: SILENT, outlivesReload: true } as const;

/** The protocol: every request that the game's services answer. `RequestRow` tells what a row may leave out. */
export const requestTable = {
  // Login and account
  [RequestType.FB_STANDALONE_LOGIN]: user.post('/login/fbStandalone', login),
  [RequestType.GOOGLE_LOGIN]: user.post('/login/google', login),
  [RequestType.APPLE_LOGIN]: user.post('/login/apple', login),
  [RequestType.GUEST_LOGIN]: user.post('/login/guest', login),
  [RequestType.STAGE_GUEST_LOGIN]: user.post('/login/stageGuest', login),
  [RequestType.UPDATE_USER_DATA]: user.post('/updateData', {
    success: LobbySceneNotifications.PlayerScreen.NAME_VALIDATION_SUCCESS,
    failure: LobbySceneNotifications.PlayerScreen.NAME_VALIDATION_FAILURE,
  }),
  [RequestType.VALIDATE_USER_CREDENTIALS]: user.post('/validateCredentials', {
    parser: ValidateCredentialsReponseParser,
    success: SocialNetworkNotifications.HANDLE_CREDENTIAL_VALIDATION_RESPONSE,
  }),
  [RequestType.MERGE_ACCOUNTS]: user.post('/merge', {
    parser: MergeAccountsReponseParser,
    success: SocialNetworkNotifications.HANDLE_MERGE_RESPONSE,
    failure: SocialNetworkNotifications.HANDLE_MERGE_ERROR,
  }),
  [RequestType.DELETE_ACCOUNT]: user.post('/delete'),
  [RequestType.RESET_USER]: user.post('/reset'),
  [RequestType.GET_REFERRAL_KEY]: user.get('/referral/getReferrerKey', {
    parser: GetReferralKeyResponseParser,
    success: SocialShareNotifications.HANDLE_GET_REFERRAL_KEY_RESPONSE,
  }),

  // Player, score and configuration
  [RequestType.GET_PLAYER_INFO]: game.get('/player', {
    parser: GetPlayerResponseParser,
    success: UserNotifications.HANDLE_GET_PLAYER_RESPONSE,
  }),
  [RequestType.GET_PLAYER_CONFIG]: game.get('/player/config', {
    parser: PlayerConfigParser,
    success: UserNotifications.PLAYER_CONFIG_RECEIVED,
  }),
  [RequestType.GET_SCORE]: score.get('/score', {
    parser: GetScoreResponseParser,
    success: ScoreNotifications.HANDLE_GET_SCORE_RESPONSE,
  }),
  [RequestType.APPLY_PLAYER_SKILLS]: game.post('/player/applySkillPoints'),
  [RequestType.UPDATE_PLAYER_VIEW_TYPE]: game.post('/player/updateViewType', {
    parser: FaceResponseParser,
    success: UserNotifications.HANDLE_FACE_RESPONSE,
  }),
  [RequestType.GET_GAME_CONFIG]: game.get('/game/config', {
    parser: GameConfigParser,
    success: GameNotifications.HANDLE_GAME_CONFIG_RESPONSE,
  }),
  [RequestType.FEATURE_LEVELS]: game.get('/feature', {
    parser: FeatureParser,
    success: FeatureNotifications.HANDLE_RESPONSE,
  }),

  // Store
  [RequestType.VALIDATE_PAYMENT]: payment.post('/validate', {
    parser: PurchaseVerifyResponseParser,
    success: PurchaseNotifications.HANDLE_VALIDATION_RESPONSE,
    outlivesReload: true,
  }),
  [RequestType.GET_STORE_CONFIG]: payment.get('/config', {
    parser: GetStoreConfigResponseParser,
    success: PurchaseNotifications.HANDLE_GET_STORE_CONFIG_RESPONSE,
    failure: PurchaseNotifications.HANDLE_GET_STORE_CONFIG_ERROR,
  }),
  [RequestType.PERSONAL_OFFER_CLOSED]: payment.post('/personalOffer/offerClosed', {
    parser: PersonalOfferClosedResponseParser,
    success: PurchaseNotifications.HANDLE_PERSONAL_OFFER_CLOSED_RESPONSE,
    failure: PurchaseNotifications.HANDLE_PERSONAL_OFFER_CLOSED_RESPONSE_ERROR,
  }),

  // Reports
  [RequestType.REPORT_FUNNEL_EVENT]: funnel.post('/reportEvent', report),
  [RequestType.REPORT_FUNNEL_ERROR]: funnel.post('/reportCrash', report),
  [RequestType.REPORT_NATIVE_CRASH]: funnel.post('/reportNativeCrash', report),
  [RequestType.REPORT_GENERAL_EVENT]: funnel.post('/reportGeneralEvent', {
    ...report,
  }),
  [RequestType.REPORT_USER_CREATED]: funnel.post('/reportNewUser', {
    success: SocialNetworkNotifications.HANDLE_USER_CREATED_RESPONSE,
    failure: SocialNetworkNotifications.HANDLE_USER_CREATED_RESPONSE,
  }),
  [RequestType.REPORT_DEBUG_LOG]: debug.post('/log', {
    failure: SILENT,
  }),

  // Match turn, minigames and daily bonus
  [RequestType.GO]: game.post('/go', {
    parser: GoResponseParser,
    success: GameNotifications.HANDLE_GO_RESPONSE,
    failure: GameNotifications.HANDLE_GO_RESPONSE_ERROR,
  }),
  [RequestType.GATE_SHOT]: game.post('/gateShot', {
    parser: GateShotParser,
    success: GateShotNotifications.HANDLE_RESPONSE,
  }),
  [RequestType.PASS_MINIGAME]: game.post('/passMinigame', {
    parser: PassMinigameParser,
    success: PassMinigameNotifications.HANDLE_PASS_RESPONSE,
  }),
  [RequestType.DUEL_MINIGAME]: game.post('/duelMinigame', {
    parser: DuelMinigameParser,
    success: DuelMinigameNotifications.HANDLE_TARGET_SELECTED_RESPONSE,
  }),
  [RequestType.SEND_PRESENT]: game.post('/news/sendPresent', {
    success: PresentNotifications.HANDLE_RESPONSE,
  }),
  [RequestType.CHECK_DAILY_BONUS]: game.lookUp('/dailyBonusMinigame/check', {
    parser: DailyBonusCheckResponseParser,
    success: DailyBonusNotifications.HANDLE_CHECK_COMPLETED,
    failure: DailyBonusNotifications.HANDLE_CHECK_FAILED,
  }),
  [RequestType.COLLECT_DAILY_BONUS]: game.post('/dailyBonusMinigame/collect', {
    parser: DailyBonusCollectResponseParser,
    success: DailyBonusNotifications.HANDLE_BONUS_COLLECTED,
  }),

  // Teams
  [RequestType.GET_TEAMS_SAMPLE]: game.lookUp('/team/getSample', {
    parser: GetTeamSampleResponseParser,
    success: TeamNotifications.HANDLE_GET_TEAM_SAMPLE_RESPONSE,
  }),
  [RequestType.GET_MY_TEAM]: game.get('/team/myTeam', {
    parser: TeamInfoParser,
    success: TeamNotifications.HANDLE_GET_MY_TEAM_RESPONSE,
  }),
  [RequestType.JOIN_TEAM]: game.post('/team/join', {
    success: TeamNotifications.HANDLE_JOIN_TEAM_SUCCESS,
    failure: TeamNotifications.HANDLE_JOIN_TEAM_FAILURE,
  }),
  [RequestType.GET_TEAM_INFO]: game.lookUp('/team/info', {
    parser: TeamInfoParser,
    success: TeamNotifications.HANDLE_GET_TEAM_INFO_RESPONSE,
  }),
  [RequestType.LEAVE_TEAM]: game.post('/team/leave'),
  [RequestType.GET_TEAM_CREATION_CONFIG]: game.get('/team/config', {
    parser: TeamConfigResponseParser,
    success: TeamNotifications.HANDLE_GET_TEAM_CREATION_CONFIG_RESPONSE,
  }),
  [RequestType.CREATE_TEAM]: game.post('/team/create', {
    parser: TeamInfoParser,
    success: TeamCreationNotifications.TEAM_CREATE_RESPONSE,
    failure: TeamCreationNotifications.TEAM_CREATE_FAILURE,
  }),
  [RequestType.UPDATE_TEAM]: game.post('/team/update', {
    parser: TeamUpdateResponseParser,
    success: TeamCreationNotifications.TEAM_UPDATE_RESPONSE,
  }),
  [RequestType.TEAM_CREATION_VALIDATE_STRINGS]: game.lookUp('/team/validateStrings', {
    parser: TeamCreationValidateStringsResponseParser,
    success: TeamCreationNotifications.VALIDATE_STRINGS_RESPONSE,
  }),
  [RequestType.MAKE_CAPTAIN]: game.post('/team/transferCaptain'),
  [RequestType.KICK_PLAYER_FROM_TEAM]: game.post('/team/kickUser'),
  [RequestType.SEARCH_TEAMS]: game.lookUp('/team/find', {
    parser: GetTeamSampleResponseParser,
    success: TeamNotifications.HANDLE_SEARCH_RESPONSE,
  }),
  [RequestType.GET_TRANSFERS_DATA]: game.lookUp('/team/getTransfers', {
    parser: GetTransfersResponseParser,
    success: TeamTransferNotifications.HANDLE_GET_TRANSFERS_RESPONSE,
  }),
  [RequestType.APPLY_TEAM]: game.post('/team/applyForTeam', {
    parser: ApplyTeamResponseParser,
    success: TeamNotifications.HANDLE_APPLY_TEAM_SUCCESS,
    failure: TeamNotifications.HANDLE_APPLY_TEAM_FAILURE,
  }),
  [RequestType.CANCEL_TEAM_APPLICATION]: game.post('/team/cancelApplication', {
    parser: ApplyTeamResponseParser,
    success: TeamNotifications.HANDLE_CANCEL_TEAM_APPLICATION_RESPONSE,
  }),
  [RequestType.CAPTAIN_ACCEPT_APPLICATION]: game.post('/team/acceptApplication', {
    parser: AcceptTeamApplicationResponseParser,
    success: TeamRequestsNotifications.HANDLE_ACCEPT_APPLICATION_RESPONSE,
  }),
  [RequestType.CAPTAIN_REJECT_APPLICATION]: game.post('/team/rejectApplication'),
  [RequestType.CAPTAIN_CANCEL_APPLICATION_APPROVE]: game.post('/team/cancelApplicationApprove', {
    parser: AcceptTeamApplicationResponseParser,
    success: TeamRequestsNotifications.HANDLE_CANCEL_APPLICATION_RESPONSE,
  }),
  [RequestType.CAPTAIN_GET_APPLICATIONS]: game.get('/team/applications', {
    parser: GetTeamApplicationsResponseParser,
    success: TeamRequestsNotifications.HANDLE_GET_APPLICATIONS_RESPONSE,
  }),
  [RequestType.PROCESS_TEAM_REJECTION]: game.post('/team/processTeamRejection', {
    parser: ApplyTeamResponseParser,
    success: TeamRequestsNotifications.HANDLE_PROCESS_REJECTION_RESPONSE,
    failure: SILENT,
  }),

  // Contests and seasons
  [RequestType.CONTESTS]: contest.get('/contests/get', {
    parser: ContestsResponseParser,
    success: ContestNotifications.CONTESTS_RECEIVED,
  }),
  [RequestType.SEASON_INFO]: game.get('/season/info', {
    parser: SeasonInfoResponseParser,
    success: SeasonNotifications.SEASON_INFO_RECEIVED,
  }),
  [RequestType.CONTEST_INFO]: contest.lookUp('/contests/info', {
    parser: ContestInfoResponseParser,
    success: ContestNotifications.CONTEST_INFO_RECEIVED,
  }),
  [RequestType.MATCH_CLAIM_REWARD]: contest.post('/contests/claim', {
    parser: ContestRewardParser,
    success: ContestNotifications.REWARD_CLAIMED,
  }),
  [RequestType.ENTER_SEGMENT]: contest.post('/contests/joinSegment', {
    parser: EnterSegmentResponseParser,
    success: ContestNotifications.SEGMENT_ENTERED,
    failure: ContestNotifications.ENTER_SEGMENT_FAILED,
  }),
  [RequestType.MARK_TROPHIES_SEEN]: game.post('/season/markTrophiesSeen'),
  [RequestType.CHECK_LIVE_MATCH_REWARD]: contest.lookUp('/contests/checkStartBonus', {
    parser: LiveMatchCheckRewardResponseParser,
    success: ContestNotifications.LiveMatchRewardWindow.HANDLE_CHECK_COMPLETED,
    failure: ContestNotifications.LiveMatchRewardWindow.HANDLE_CHECK_FAILED,
  }),
  [RequestType.CLAIM_LIVE_MATCH_REWARD]: contest.post('/contests/claimStartBonus', {
    parser: ClaimLiveMatchRewardResponseParser,
    success: ContestNotifications.LiveMatchRewardWindow.HANDLE_REWARD_CLAIMED,
  }),
  [RequestType.GET_LEAGUE_ROOM_INFO]: game.get('/league/room', {
    parser: LeagueRoomResponseParser,
    success: LeagueNotifications.HANDLE_ROOM_INFO_RESPONSE,
  }),
  [RequestType.CLAIM_TROPHY_REWARD]: game.post('/season/claimReward', {
    parser: ClaimSeasonRewardResponseParser,
    success: SeasonNotifications.REWARD_CLAIM_RESPONSE,
  }),
  [RequestType.SELECT_EMOJI]: contest.post('/contests/selectEmoji', {
    failure: SILENT,
  }),

  // Leaderboards and cups
  [RequestType.GET_TEAM_LEADERBOARD]: game.get('/leaderboard/teamGlobal', {
    parser: LeaderboardRoomParser,
    success: LeaderboardNotifications.HANDLE_ROOM_RESPONSE,
  }),
  [RequestType.GET_NATIONAL_LEADERBOARD]: game.get('/leaderboard/teamNational', {
    parser: LeaderboardRoomParser,
    success: LeaderboardNotifications.HANDLE_ROOM_RESPONSE,
  }),
  [RequestType.GET_GLOBAL_LEADERBOARD]: game.get('/leaderboard/globalTeamRanking', {
    parser: GlobalLeaderboardParser,
    success: LeaderboardNotifications.HANDLE_GLOBAL_RESPONSE,
  }),
  [RequestType.GET_GLOBAL_LEADERBOARD_RANGE_DATA]: game.lookUp('/leaderboard/globalTeamRange', {
    parser: GlobalLeaderboardParser,
    success: LeaderboardNotifications.HANDLE_GLOBAL_RANGE_DATA_RESPONSE,
  }),
  [RequestType.GET_NATIONAL_CUP_INFO]: game.get('/nationalCup/room', {
    parser: CupResponseParser,
    success: CupNotifications.HANDLE_GET_INFO,
    failure: CupNotifications.HANDLE_GET_INFO_ERROR,
  }),
  [RequestType.GET_CUP]: game.get('/cup/room', {
    parser: GroupPlayoffResponseParser,
    success: GroupPlayoffNotifications.HANDLE_RESPONSE,
    failure: GroupPlayoffNotifications.HANDLE_ERROR,
  }),
  [RequestType.GET_CUP_GROUP]: game.lookUp('/cup/group', {
    parser: LeaderboardRoomParser,
    success: GroupPlayoffNotifications.HANDLE_GROUP_RESPONSE,
  }),
  [RequestType.GET_WINNERS_CUP]: game.get('/winnersCup/room', {
    parser: GroupPlayoffResponseParser,
    success: GroupPlayoffNotifications.HANDLE_RESPONSE,
    failure: GroupPlayoffNotifications.HANDLE_ERROR,
  }),
  [RequestType.GET_WINNERS_CUP_GROUP]: game.lookUp('/winnersCup/group', {
    parser: LeaderboardRoomParser,
    success: GroupPlayoffNotifications.HANDLE_GROUP_RESPONSE,
  }),
  [RequestType.GET_WORLD_CUP]: game.get('/worldCup/room', {
    parser: GroupPlayoffResponseParser,
    success: GroupPlayoffNotifications.HANDLE_RESPONSE,
    failure: GroupPlayoffNotifications.HANDLE_ERROR,
  }),
  [RequestType.GET_WORLD_CUP_GROUP]: game.lookUp('/worldCup/group', {
    parser: LeaderboardRoomParser,
    success: GroupPlayoffNotifications.HANDLE_GROUP_RESPONSE,
  }),

  // News and chat
  [RequestType.GET_CHAT_MESSAGES]: chat.lookUp('/getMessages', {
    parser: GetChatMessagesResponseParser,
    success: ChatNotifications.HANDLE_GET_CHAT_MESSAGES_RESPONSE,
    failure: ChatNotifications.HANDLE_GET_CHAT_MESSAGES_FAILURE,
  }),
  [RequestType.GET_NEWS_MESSAGES]: game.get('/news/getAllMessages', {
    parser: GetAllNewsResponseParser,
    success: NewsNotifications.MESSAGES_RECEIVED,
  }),
  [RequestType.GET_NEWS_SINGLE_MESSAGE]: game.lookUp('/news/getMessage', {
    parser: NewsMessageParser,
    success: NewsNotifications.SINGLE_MESSAGE_RECEIVED,
    failure: NewsNotifications.HANDLE_SINGLE_MESSAGE_RECEIVE_FAILED,
  }),
  [RequestType.CLAIM_NEWS_MESSAGE_REWARD]: game.post('/news/claimMessage', {
    parser: ClaimNewsMessageRewardResponseParser,
    success: NewsNotifications.MESSAGE_REWARD_CLAIMED,
  }),
  [RequestType.MARK_NEWS_MESSAGES_SEEN]: game.post('/news/markSeen', {
    failure: NewsNotifications.HANDLE_MESSAGES_MARK_SEEN_FAILED,
  }),
  [RequestType.SEND_CAPTAIN_MESSAGE]: game.post('/news/sendCaptainMessage', { failure: SILENT }),

  // Golden boot
  [RequestType.GOLDEN_BOOT_SEASON]: game.get('/goldenBoot/get', {
    parser: GoldenBootSeasonResponseParser,
    success: GoldenBootNotifications.HANDLE_SEASON_RESPONSE,
  }),
  [RequestType.CLAIM_GOLDEN_BOOT_REWARD]: game.post('/goldenBoot/claim', {
    parser: GoldenBootClaimRewardResponseParser,
    success: GoldenBootNotifications.HANDLE_CLAIM_REWARD_RESPONSE,
  }),
  [RequestType.GET_GOLDEN_BOOT_LEADERBOARD]: game.get('/goldenBoot/leaderboard', {
    parser: GoldenBootGetLeaderboardResponseParser,
    success: GoldenBootNotifications.HANDLE_LEADERBOARD_RESPONSE,
  }),
  [RequestType.GET_GOLDEN_BOOT_LEADERBOARD_RANGE_DATA]: game.lookUp('/goldenBoot/leaderboardRange', {
    parser: GoldenBootGetLeaderboardResponseParser,
    success: GoldenBootNotifications.HANDLE_LEADERBOARD_RANGE_DATA_RESPONSE,
  }),

  // Penalty game
  [RequestType.PENALTY_START_SINGLEPLAYER]: game.post('/penalty/singleplayer', {
    parser: PenaltyGameResponseParser,
    success: PenaltyGameNotifications.HANDLE_GAME_START_RESPONSE,
  }),
  [RequestType.PENALTY_JOIN_QUEUE]: game.post('/penalty/joinQueue', {
    parser: PenaltyJoinQueueResponseParser,
    success: PenaltyGameNotifications.HANDLE_JOIN_QUEUE_RESPONSE,
  }),
  [RequestType.PENALTY_FINISH_GAME]: game.post('/penalty/finishGame', {
    parser: PenaltyGameFinishResponseParser,
    success: PenaltyGameNotifications.HANDLE_GAME_FINISH_RESPONSE,
  }),
  [RequestType.GET_PENALTY_LEADERBOARD]: game.get('/penalty/leaderboard', {
    parser: PenaltyLeaderboardResponseParser,
    success: PenaltyGameNotifications.HANDLE_LEADERBOARD_RESPONSE,
  }),
  [RequestType.GET_PENALTY_LEADERBOARD_RANGE_DATA]: game.lookUp('/penalty/leaderboardRange', {
    parser: PenaltyLeaderboardResponseParser,
    success: PenaltyGameNotifications.HANDLE_LEADERBOARD_RANGE_DATA_RESPONSE,
  }),
  [RequestType.PENATLY_COLLECT_REWARD]: game.post('/penalty/collectReward', {
    parser: PenaltyCollectRewardResponseParser,
    success: PenaltyGameNotifications.HANDLE_COLLECT_REWARD_RESPONSE,
  }),

  // Tutorial
  [RequestType.PROGRESS_TUTORIAL]: game.post('/tutorial/next', {
    parser: TutorialResponseParser,
    success: TutorialNotifications.PARSE_TUTORIAL_MODULE,
  }),
  [RequestType.TUTORIAL_SESSION_CHECK]: game.lookUp('/tutorial/sessionCheck'),
  [RequestType.TUTORIAL_SKIP]: game.post('/tutorial/skip'),
};
