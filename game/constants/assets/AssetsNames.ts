/** `GoldenBootRewardType.GOODS`, the one kind of reward that has a picture per goods type. */
const GOLDEN_BOOT_GOODS_REWARD = 1;

/** Paths of prefabs, pictures, atlases and materials, without file ending. */
export const AssetsNames = {
  // Prefabs in prefabs/popups/
  POPUP_ROOT: 'prefabs/popups/PopupRootPrefab',
  MESSAGE_POPUP: 'prefabs/popups/message/MessagePopup',
  SETTINGS_POPUP: 'prefabs/popups/SettingsPopup',

  // Prefabs in prefabs/
  LOADING_OVERLAY: 'prefabs/LoadingOverlay',

  // Prefabs in prefabs/ui/
  SCORE: 'prefabs/ui/Score',
  TEAM_AVATAR: 'prefabs/ui/TeamAvatar',

  // Prefabs in prefabs/ui/windows/
  LEVEL_UP_WINDOW: 'prefabs/ui/windows/levelUp/LevelUpWindow',
  LEVEL_UP_PARTICLES: 'prefabs/ui/windows/levelUp/LevelUpParticles',
  PERSONAL_OFFER_WINDOW: 'prefabs/ui/windows/PersonalOfferWindow',
  TROPHY_REWARD_WINDOW: 'prefabs/ui/windows/TrophyRewardWindow',
  TEAM_TRANSFER_WINDOW: 'prefabs/ui/windows/TeamTransferWindow',
  TEAM_INFO_WINDOW: 'prefabs/ui/windows/TeamInfoWindow',
  GATE_SHOT_UI: 'prefabs/ui/windows/GateShotMinigameWindow',
  PASS_MINIGAME_UI: 'prefabs/ui/windows/PassMinigameWindow',
  SEASON_ENDED_WINDOW: 'prefabs/ui/windows/SeasonEndWindow',
  LIVE_MATCH_REWARD_WINDOW: 'prefabs/ui/windows/LiveMatchRewardWindow',
  PRESENT_WINDOW: 'prefabs/ui/windows/PresentActionWindow',
  TEAM_CREATION_WINDOW: 'prefabs/ui/windows/teamCreation/TeamCreationWindow',
  TEAM_CREATION_COLOR_SWATCH: 'prefabs/ui/windows/teamCreation/TeamCreationColorSwatch',
  TEAM_CREATION_GROUP_ITEM: 'prefabs/ui/windows/teamCreation/TeamCreationGroupItem',
  ADD_FRIENDS_WINDOW: 'prefabs/ui/windows/AddFriendsWindow',
  SALE_WINDOW: 'prefabs/ui/windows/SaleWindow',
  TEAM_REQUESTS_WINDOW: 'prefabs/ui/windows/teamRequests/TeamRequestsWindow',
  TEAM_JOIN_REQUEST: 'prefabs/ui/windows/teamRequests/TeamJoinRequest',
  MATCH_INFO_WINDOW: 'prefabs/ui/windows/matchInfo/MatchInfoWindow',
  MATCH_INFO_REWARD_LINE: 'prefabs/ui/windows/matchInfo/MatchInfoRewardLine',
  MATCH_INFO_DESCRIPTION_LINE: 'prefabs/ui/windows/matchInfo/MatchInfoDescriptionLine',
  STORE_ENERGY_REWARD_WINDOW: 'prefabs/ui/windows/StoreEnergyRewardWindow',
  SLOT_BONUS_INFO_WINDOW: 'prefabs/ui/windows/SlotBonusInfoWindow',
  LOGIN_INVITATION_WINDOW: 'prefabs/ui/windows/LoginInvitationWindow',
  QUICK_MATCH_WINDOW: 'prefabs/ui/windows/QuickMatchWindow',
  QUICK_MATCH_WINDOW_MY_PLAYER_LINE: 'prefabs/ui/windows/quickMatchWindow/QuickMatchMyPlayerLine',
  QUICK_MATCH_WINDOW_PLAYER_LINE: 'prefabs/ui/windows/quickMatchWindow/QuickMatchPlayerLine',
  QUICK_MATCH_INFO_WINDOW: 'prefabs/ui/windows/QuickMatchInfoWindow',
  PENALTY_UI: 'prefabs/ui/windows/PenaltyGameUIWindow',
  PENALTY_INFO_WINDOW: 'prefabs/ui/windows/PenaltyInfoWindow',
  GROUP_LEADERBOARD_LINE: 'prefabs/ui/windows/groupPlayoff/GroupTeamLine',
  GROUP_LEADERBOARD_MY_LINE: 'prefabs/ui/windows/groupPlayoff/GroupTeamMyLine',
  GROUP_DROPDOWN: 'prefabs/ui/windows/groupPlayoff/DropdownGroup',
  SCHEDULE_DAY_GROUP: 'prefabs/ui/windows/groupPlayoff/ScheduleDayGroup',
  SCHEDULE_DAY_PLAYOFF: 'prefabs/ui/windows/groupPlayoff/ScheduleDayPlayoff',
  GROUP_SCHEDULE_MATCH_LINE: 'prefabs/ui/windows/groupPlayoff/ScheduleMatchLine',
  CREDITS_WINDOW: 'prefabs/ui/windows/CreditsWindow',

  // Prefabs in prefabs/ui/lobby/
  LOBBY_TEAM_INFO_LINE: 'prefabs/ui/lobby/team/LobbyTeamInfoLine',
  MATCH: 'prefabs/ui/lobby/match/Match',
  MATCH_SEPARATOR: 'prefabs/ui/lobby/match/MatchSeparator',
  MATCH_SEGMENT: 'prefabs/ui/lobby/match/MatchSegment',
  MATCH_PROGRESS_INCREMENT_FX: 'prefabs/ui/lobby/match/ProgressIncrementFX',
  CHAT_MESSAGE_USER: 'prefabs/ui/lobby/chat/ChatMessage',
  NEWS_MESSAGE: 'prefabs/ui/lobby/news/NewsMessage',
  LEADERBOARD_LINE: 'prefabs/ui/lobby/match/LeaderboardLine',
  LEADERBOARD_GLOBAL_LINE: 'prefabs/ui/lobby/match/GlobalLeaderboardLine',
  SEASON_TROPHY: 'prefabs/ui/lobby/Trophy',
  SEASON_TROPHY_SHELF: 'prefabs/ui/lobby/TrophyShelf',
  MATCH_REWARD_GOAL_INFO: 'prefabs/ui/lobby/match/GoalInfoLine',
  MATCH_REWARD_GOAL_TEAM_LABEL: 'prefabs/ui/lobby/match/GoalInfoTeamLabelLine',
  GOLDEN_BOOT_STEP: 'prefabs/ui/lobby/match/GoldenBootStep',
  GOOLDEN_BOOT_LEADERBOARD_LINE: 'prefabs/ui/lobby/match/GoldenBootLeaderboardLine',
  SCHEDULE_MATCH_LINE: 'prefabs/ui/lobby/match/ScheduleMatchLine',
  SCHEDULE_BUTTON: 'prefabs/ui/lobby/match/ScheduleDayButton',
  TOURNAMENT_SEPARATOR: 'prefabs/ui/lobby/match/TournamentSeparator',
  TOURNAMENT_FINAL_SEPARATOR: 'prefabs/ui/lobby/match/TournamentFinalSeparator',
  TOURNAMENT_RESULT_LINE: 'prefabs/ui/lobby/match/TournamentResultLine',
  TROPHY_APPEAR_FX: 'prefabs/ui/lobby/TrophyAppearFX',
  LOBBY_QUICK_MATCH_CONTAINER: 'prefabs/ui/lobby/match/QuickMatchContainer',
  LOBBY_QUICK_MATCH: 'prefabs/ui/lobby/match/QuickMatch',
  LOBBY_QUICK_MATCH_MINI: 'prefabs/ui/lobby/match/QuickMatchMini',
  LOBBY_PENALTY_GAME_CONTAINER: 'prefabs/ui/lobby/match/PenaltyMatchContainer',
  LOBBY_PENALTY_GAME: 'prefabs/ui/lobby/match/PenaltyMatch',
  LOBBY_PENALTY_GAME_MINI: 'prefabs/ui/lobby/match/PenaltyMatchMini',
  PENALTY_LEADERBOARD_LINE: 'prefabs/ui/lobby/match/PenaltyLeaderboardWideLine',
  PENALTY_LEADERBOARD_LINE_MY: 'prefabs/ui/lobby/match/PenaltyLeaderboardWideLineMy',
  GROUP_SCHEDULE_RESULT_LINE: 'prefabs/ui/lobby/match/TournamentResultLineNew',

  // Prefabs in prefabs/ui/game/
  LOCAL_LEADERBOARD_LINE: 'prefabs/ui/game/LocalLeaderboardLine',
  GAME_PLAYER_AVATAR: 'prefabs/ui/game/GamePlayerAvatar',
  GAME_AVATAR_GLOW: 'prefabs/ui/game/GameAvatarGlow',
  GAME_FIELD_BALL: 'prefabs/ui/game/GameFieldBall2d',
  AVAILABLE_MINIGAMES_CARD: 'prefabs/ui/game/AvailableMinigamesCard',
  SLOT_BONUS: 'prefabs/ui/game/SlotBonus',
  UPPER_UI_GOAL_POINTS_STATS_LINE: 'prefabs/ui/game/GoalPointsStatsLine',
  GAME_EMOJI_BUTTON: 'prefabs/ui/game/EmojiButton',

  // Prefabs in prefabs/ui/loading/
  PLAYER_PREVIEW: 'prefabs/ui/loading/PlayerPreview',
  LOADING_TEAM_INFO_LINE: 'prefabs/ui/loading/LoadingTeamInfoLine',
  TEAM_SELECTION_LINE: 'prefabs/ui/loading/TeamSelectionLine',

  // Prefabs in prefabs/ui/store/
  STORE: 'prefabs/ui/store/Store',
  STORE_PRODUCT: 'prefabs/ui/store/StoreProduct',

  // Prefabs in prefabs/ui/tutorial/
  TUTORIAL_HAND: 'prefabs/ui/tutorial/TutorialHand',
  HOLE_OVERLAY: 'prefabs/ui/tutorial/HoleOverlay',
  TUTORIAL_LOCKED_MATCH: 'prefabs/ui/tutorial/TutorialLockedMatch',
  TUTORIAL_NPC: 'prefabs/ui/tutorial/TutorialNPC',
  TUTORIAL_ANNOTATION: 'prefabs/ui/tutorial/TutorialAnnotation',
  TUTORIAL_SKIP_BUTTON: 'prefabs/ui/tutorial/TutorialSkipButton',

  // Prefabs in prefabs/ui/minigame/
  DAILY_BONUS_UI: 'prefabs/ui/minigame/DailyBonusUI',
  DUEL_MINIGAME_UI: 'prefabs/ui/minigame/DuelMinigameUI',
  DUEL_MINIGAME_UI_CARD: 'prefabs/ui/minigame/DuelCard',
  PENALTY_SHOOT_DOT: 'prefabs/ui/minigame/PenaltyShootDot',

  // Prefabs in prefabs/world/
  PLAYER: 'prefabs/world/Player',
  GATE_SHOT_VIEW: 'prefabs/world/minigame/GateShotMinigame',
  PASS_MINIGAME_VIEW: 'prefabs/world/minigame/PassMinigame',
  DAILY_BONUS_VIEW: 'prefabs/world/minigame/DailyBonusMinigame',
  DUEL_MINIGAME: 'prefabs/world/minigame/DuelMinigame',
  PENALTY_WORLD: 'prefabs/world/minigame/PenaltyGame',
  STADIUM: 'prefabs/world/Stadium',

  // Pictures in textures/
  SYSTEM_AVATAR: 'textures/SystemAvatar',
  SLOT_CARD_BACK: 'textures/slotCards/CardBackSide',
  COMMON_SKIN_GLOVE: 'textures/commonSkins/IconShield',
  COMMON_SKIN_GOAL_POINTS: 'textures/commonSkins/GoalPoints',
  COMMON_SKIN_BALL_PROGRESS: 'textures/commonSkins/BallProgress',
  COMMON_SKIN_BALL_MINIGAME: 'textures/commonSkins/BallMinigame',
  COMMON_SKIN_BALL_FIELD: 'textures/commonSkins/BallField',
  DEFAULT_EMOJI: 'textures/emojis/DefaultEmoji',

  // Sprite atlases in textures/
  SLOT_CARD_ATLAS: 'textures/slotCards/AutoAtlas',
  BOT_AVATAR_ATLAS: 'textures/botAvatar/AutoAtlas',
  TEAM_AVATAR_ATLAS: 'textures/teamAvatar/AutoAtlas',
  STORE_ATLAS: 'textures/store/StoreAtlas',
  SEASON_TROPHY_ATLAS: 'textures/playerTrophy/PlayerTrophyAtlas',
  GO_BUTTON_MULTIPLIER_ATLAS: 'textures/goMultipliers/GoButtonMultiplierAtlas',
  TEAM_CREATION_UNIFORM_ATLAS: 'textures/teamUniformIcon/TeamUniformIconAtlas',
  COUNTRY_FLAGS_ATLAS: 'textures/countryFlags/FlagsAtlas',
  LEAGUE_ICON_ATLAS: 'textures/league/AutoAtlas',
  NEWS_ICON_ATLAS: 'textures/present/PresentIconAtlas',
  GOLDEN_BOOT_REWARD_ICON_ATLAS: 'textures/goldenBootReward/AutoAtlas',
  COMMON_SKINS_ATLAS: 'textures/commonSkins/AutoAtlas',
  GOODS_ICONS_ATALS: 'textures/goods/AutoAtlas',
  GAME_EMOJIS_ATLAS: 'textures/emojis/AutoAtlas',
  PENALTY_BUTTON_MULTIPLIER_ATLAS: 'textures/penaltyMultipliers/AutoAtlas',

  // The number goes in unpadded, so 3 gives 'prefabs/ui/flyingIcons/FlyingIcon_3'. As with the
  // other builders here, the result is a plain string: the compiler cannot tell whether an asset
  // of that name exists.
  getFlyingIcon: (type: number) => `prefabs/ui/flyingIcons/FlyingIcon_${type}`,
  // No underscore stands between 'Field' and the kind, unlike in most names here, so the kind must
  // bring its own capital: 'Corner' would give 'FieldCorner'.
  getFieldTile: (kind: string) => `prefabs/world/field/Field${kind}`,
  // The type is text and goes in unchanged, so its case has to match that of the prefab's name.
  getTargetUIByType: (type: string) => `prefabs/ui/targetUI/TargetUI_${type}`,
  // Shares its folder with SLOT_CARD_ATLAS and SLOT_CARD_BACK. Moving the pictures means changing
  // the three paths together.
  getSlotCard: (symbol: string) => `textures/slotCards/SlotCard_${symbol}`,
  // The uniform's number picks a whole material, not a picture. The pass minigame has its own set
  // under the same names, see getPassMinigamePlayerMaterial.
  getPlayerSkinMaterial: (uniform: number) => `materials/player/PlayerSkin_${uniform}`,
  // Skin 12 gives 'textures/botAvatar/Avatar_12', in the folder of BOT_AVATAR_ATLAS.
  getCharacterAvatarById: (skinId: number) => `textures/botAvatar/Avatar_${skinId}`,
  // The first of four builders for the parts of a team's avatar. They share the folder of
  // TEAM_AVATAR_ATLAS and differ only in the prefix, so a number passed to the wrong one still
  // gives a well-formed path.
  getTeamAvatarFrame: (frame: number) => `textures/teamAvatar/Frame_${frame}`,
  // The mask has a number of its own. Nothing here ties it to the frame's, so a caller who wants a
  // matching pair must pass matching numbers: 2 and 2 give 'Frame_2' and 'FrameMask_2'.
  getTeamAvatarFrameMask: (mask: number) => `textures/teamAvatar/FrameMask_${mask}`,
  // Numbered apart from the symbols: pattern 5 and symbol 5 are different pictures, 'Pattern_5'
  // and 'Symbol_5'.
  getTeamAvatarPattern: (pattern: number) => `textures/teamAvatar/Pattern_${pattern}`,
  // Takes a number, while the symbol of getSlotCard is text; the two have nothing in common but
  // the word.
  getTeamAvatarSymbol: (symbol: number) => `textures/teamAvatar/Symbol_${symbol}`,
  // The product type comes first, then the icon within that type: 2 and 3 give 'Product_2_3'. Both
  // are plain numbers, so swapping them compiles and names another picture, 'Product_3_2'.
  getStoreProductIcon: (productType: number, icon: number) => `textures/store/Product_${productType}_${icon}`,
  // The match type goes in as it is, without folding group and play-off types into their
  // competition. Type 8 with place 1 gives 'Trophy_8_1', not the 'Trophy_7_1' that
  // convertComplexToMain would lead to.
  getPlayerSeasonTrophyIcon: (matchType: number, place: number) => `textures/playerTrophy/Trophy_${matchType}_${place}`,
  // The X is a capital here and a small letter in the present action icons, so the two endings
  // cannot be shared. A multiplier of 5 gives 'MultiplierX5'.
  getGoButtonMultiplier: (multiplier: number) => `textures/goMultipliers/MultiplierX${multiplier}`,
  // Gives the same picture name as getGoButtonMultiplier for the same number; only the folder
  // tells the two sets apart. Code that keeps the last part of the path alone would confuse them.
  getPenaltyButtonMultiplier: (multiplier: number) => `textures/penaltyMultipliers/MultiplierX${multiplier}`,
  // Lies beside NEWS_ICON_ATLAS. The small icon depends on the goods type alone, while the large
  // one also needs a view type.
  getPresentSmallGoodsIcon: (goodsType: number) => `textures/present/Icon_${goodsType}`,
  // The multiplier is always part of the name, even when it is 1: action 4 once gives
  // 'Action_4_x1'. An action therefore needs a picture for each multiplier it is shown with.
  getPresentSmallActionIcon: (action: number, multiplier: number) => `textures/present/Action_${action}_x${multiplier}`,
  // The large icons have a folder of their own below the small ones. Goods 2 in view 1 gives
  // 'textures/present/large/Icon_2_1', where the small icon of the same goods is
  // 'textures/present/Icon_2'.
  getPresentLargeGoodsIcon: (goodsType: number, viewType: number) =>
    `textures/present/large/Icon_${goodsType}_${viewType}`,
  // Ends just like the small action icon, so only the 'large' folder separates the two sizes:
  // 'Action_4_x2' exists as a name in both.
  getPresentLargeActionIcon: (action: number, multiplier: number) =>
    `textures/present/large/Action_${action}_x${multiplier}`,
  // Lies in the folder of TEAM_CREATION_UNIFORM_ATLAS. It is a flat icon of the uniform; what a
  // player wears comes from getPlayerSkinMaterial.
  getTeamCreationUniformIcon: (uniform: number) => `textures/teamUniformIcon/UniformIcon_${uniform}`,
  // The only builder here that adds nothing to the last part of the path: the text is the whole
  // file name. Its spelling, with case and separators, must therefore be exactly that of the
  // picture.
  getCountryFlagByUnicode: (codePoints: string) => `textures/countryFlags/${codePoints}`,
  // The pass minigame's counterpart of getPlayerSkinMaterial. Uniform 6 gives 'PlayerSkin_6' from
  // either, in different folders, so a new uniform used in both places needs two materials.
  getPassMinigamePlayerMaterial: (uniform: number) => `materials/passMinigame/PlayerSkin_${uniform}`,
  // Lies in the folder of LEAGUE_ICON_ATLAS. League 3 gives 'textures/league/League_3'.
  getLeagueIcon: (league: number) => `textures/league/League_${league}`,
  // The general picture of a goods type. Presents and golden boot rewards have pictures of their
  // own for goods, so a new goods type touches those folders too where it can be given there.
  getGoodsIcon: (goodsType: number) => `textures/goods/Goods_${goodsType}`,
  // Keyed by the same kind of number as the uniform's material and icon, but a texture in a folder
  // of its own.
  getPlayerMasks: (uniform: number) => `textures/playerMasks/Mask_${uniform}`,
  // Shares its folder with DEFAULT_EMOJI. The id is not checked and nothing here falls back to
  // that picture, so a caller has to choose it for itself.
  getGameEmoji: (emojiId: number) => `textures/emojis/Emoji_${emojiId}`,
  // A premium reward of type 1 with goods 4 gives 'PremiumReward_1_4', a free one of type 2 gives
  // 'FreeReward_2'. The goods type is optional because only one reward type uses it.
  getGoldenBootRewardIcon: (isPremium: boolean, rewardType: number, goodsType?: number) => {
    // The word comes from the track and the number from the reward type, so the same reward has
    // separate pictures on the free and the premium side.
    const path = `textures/goldenBootReward/${isPremium ? 'Premium' : 'Free'}Reward_${rewardType}`;
    // For goods the goods type must be given, though the signature does not demand it; left out,
    // the path would end in '_undefined'. For other rewards it is ignored, even when present.
    return rewardType === GOLDEN_BOOT_GOODS_REWARD ? `${path}_${goodsType}` : path;
  },
} as const;
