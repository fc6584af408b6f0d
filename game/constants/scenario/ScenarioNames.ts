/** A scenario is continued and stopped by its name, and its input block goes by the same name. */
export const ScenarioNames = {
  // Loading, login and account
  PRELOAD_APPLICATION_SCENARIO: 'preloadScenario',
  LOAD_APPLICATION_SCENARIO: 'loadApplicationScenario',
  LOADING_BACKGROUND_ANIMATION: 'loadingBackgroundAnimationScenario',
  RESUME_FROM_BACKGROUND_SCENARIO: 'resumeFromBackgroundScenario',
  LOAD_SKINS_SCENARIO: 'loadSkinsScenario',
  LOGIN_SCENARIO: 'loginScenario',
  SOCIAL_LOGIN_SCENARIO: 'socialLoginScenario',
  RESET_USER_SCENARIO: 'resetUserScenario',
  LOAD_LOBBY_SCENE_SCENARIO: 'loadLobbySceneScenario',
  ADMIN_SCENARIO: 'adminScenario',
  LOGIN_INVITATION_WINDOW_SCENARIO: 'loginInvitationWindowScenario',
  CREDITS_WINDOW_SCENARIO: 'creditsWindowScenario',

  // Player
  EDIT_PLAYER_SCENARIO: 'editPlayerScenario',
  APPLY_SKILL_SCENARIO: 'applySkillsScenario',

  // Match play, match rewards and seasons
  GAME_SCENARIO: 'gameScenaio',
  ENTER_SEGMENT_SCENARIO: 'enterSegmentScenario',
  GO_REWARD_SCENARIO: 'goRewardScenario',
  TIME_OVER_SCENARIO: 'timeOverScenario',
  CONTEST_CREATED_SCENARIO: 'contestCreatedScenario',
  MATCH_REWARD_SCENARIO: 'matchRewardScenario',
  MATCH_LIVE_REWARD_SCENARIO: 'matchLiveRewardScenario',
  MATCH_INFO_WINDOW_SCENARIO: 'matchInfoWindowScenario',
  SLOT_BONUS_INFO_SCENARIO: 'slotBonusInfoScenario',
  LEVEL_UP_SCENARIO: 'levelUpScenario',
  SEASON_ENDED_SCENARIO: 'seasonEndedScenario',
  TROPHY_REWARD_SCENARIO: 'trophyRewardScenario',
  TROPHY_APPEAR_FX_SCENARIO: 'trophyAppearFxScenario',
  NEWS_REWARD_SCENARIO: 'newsRewardScenario',

  // Minigames and daily bonus
  DAILY_BONUS_MINIGAME_SCENARIO: 'dailyBonusMinigameScenario',
  DAILY_BONUS_COLLECT_SCENARIO: 'dailyBonusCollectScenario',
  DAILY_BONUS_RESHOOT_SCENARIO: 'dailyBonusReshootScenario',
  GATE_SHOT_SCENARIO: 'gateShotScenario',
  PRESENT_SCENARIO: 'presentScenario',
  PASS_MINIGAME_SCENARIO: 'passMinigameScenario',
  PASS_ANIMATION_SCENARIO: 'passAnimationScenario',
  DUEL_MINIGAME_SCENARIO: 'duelMinigameScenario',

  // Store and offers
  PURCHASE_VALIDATION_SCENARIO: 'purchaseValidationScenario',
  PURCHASE_START_SCENARIO: 'purchaseStartScenario',
  PERSONAL_OFFER_SCENARIO: 'personalOfferScenario',
  PERSONAL_OFFER_RELOAD_SCENARIO: 'personalOFferReloadScenario',
  SALE_WINDOW_SCENARIO: 'saleWindowScenario',
  STORE_ENERGY_REWARD_WINDOW_SCENARIO: 'storeEnergyRewardWindowScenario',

  // Tutorial
  TUTORIAL_SCENARIO: 'tutorialScenario',
  TUTORIAL_COMPLETED_SCENARIO: 'tutorialCompletedScenario',
  TUTORIAL_SKIP_SCENARIO: 'tutorialSkipScenario',
  TUTORIAL_HAND_ASSISTANCE_SCENARIO: 'tutorialHandAssistanceScenario',
  TUTORIAL_GO_SCENARIO: 'tutorialGoScenario',
  TUTORIAL_ENTER_MATCH_SCENARIO: 'tutorialEnterMatchScenario',
  TUTORIAL_GATE_SHOT_SCENARIO: 'tutorialGateShotScenario',
  TUTORIAL_PASS_SCENARIO: 'tutorialPassScenario',
  TUTORIAL_SCROLL_LOBBY_SCENARIO: 'tutorialScrollLobbyScenario',

  // Teams and friends
  TEAM_SELECTION_SCENARIO: 'teamSelectionScenario',
  TEAM_CREATION: 'teamCreation',
  TEAM_KICK_USER_SCENARIO: 'teamKickUserScenario',
  TEAM_MAKE_CAPTAIN_SCENARIO: 'teamMakeCaptainScenario',
  TEAM_TRANSFER_SCENARIO: 'teamTransferScenario',
  TEAM_INFO_WINDOW_SCENARIO: 'teamInfoWindowScenario',
  TEAM_REQUESTS_WINDOW_SCENARIO: 'teamRequestsWindowScenario',
  TEAM_REQUEST_SCENARIO: 'teamRequestScenario',
  TEAM_REJECT_REQUEST_SCENARIO: 'teamRejectRequestScenario',
  TEAM_ACCEPT_REQUEST_SCENARIO: 'teamAcceptRequestScenario',
  TEAM_CANCEL_APPROVE_REQUEST_SCENARIO: 'teamCancelApproveRequestScenario',
  ADD_FRIENDS_WINDOW_SCENARIO: 'addFriendsWindowScenario',

  // Contests, leaderboards and golden boot
  CUP_OPEN_SCENARIO: 'cupOpenScenario',
  GROUP_PLAYOFF_OPEN_SCENARIO: 'groupPlayoffOpenScenario',
  GROUP_PLAYOFF_GET_GROUP_SCENARIO: 'groupPlayoffGetGroupScenario',
  ROOM_LEADERBOARD_OPEN_SCENARIO: 'roomLeaderboardOpenScenario',
  GLOBAL_LEADERBOARD_LOAD_RANGE_DATA_SCENARIO: 'globalLeaderboardLoadRangeDataScenario',
  GOLDEN_BOOT_REWARD_SCENARIO: 'goldenBootRewardScenario',
  GOLDEN_BOOT_LEADERBOARD_SCENARIO: 'goldenBootLeaderboardScenario',
  GOLDEN_BOOT_LEADERBOARD_LOAD_RANGE_DATA_SCENARIO: 'goldeBootLeaderboardLoadRangeDataScenario',
  QUICK_MATCH_RANKING_WINDOW_SCENARIO: 'quickMatchRankingWindowScenario',
  QUICK_MATCH_INFO_WINDOW_SCENARIO: 'quickMatchInfoWindowScenario',

  // Penalty game
  PENALTY_QUEUE_SCENARIO: 'penaltyQueueScenario',
  PENALTY_BOT_LOADING_SCENARIO: 'penaltyBotLoadingScenario',
  PENALTY_MULTIPLAYER_CONNECTION_SCENARIO: 'penaltyMultiplayerConnectionScenario',
  PENALTY_LOAD_GAME_SCENARIO: 'penaltyLoadGameScenario',
  PENALTY_GAME_SCENARIO: 'penaltyGameScenario',
  PENALTY_FINISH_SCENARIO: 'penaltyFinishScenario',
  PENALTY_REWARD_SCENARIO: 'penaltyRewardScenario',
  PENALTY_COLLECT_REWARD_SCENARIO: 'penaltyCollectRewardScenario',
  PENALTY_LEADERBOARD_LOAD_SCENARIO: 'penaltyLeaderboardLoadScenario',
  PENALTY_LEADERBOARD_LOAD_RANGE_DATA_SCENARIO: 'penaltyLeaderboardLoadRangeDataScenario',
  PENALTY_INFO_WINDOW_SCENARIO: 'penaltyInfoWindowScenario',
} as const;
