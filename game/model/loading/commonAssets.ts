/** What the preload brings in, in its order. It stays loaded for the whole run. */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import { SceneNames } from '#game/constants/scene/SceneNames';
import { TeamColors } from '#game/model/team/TeamColors';

/**
 * These stages count from 0, unlike the numbers that oneTo produces. Each one adds its own stadium
 * loop to the sounds.
 */
const PASS_STAGES = [0, 1, 2];

/**
 * Counts from 1 up to and including the last number: oneTo(3) gives 1, 2, 3, and oneTo(0) gives an
 * empty list.
 */
const oneTo = (last: number): number[] => Array.from({ length: last }, (_, index) => index + 1);

/**
 * A numeric TypeScript enum also maps its numbers back to their names, so its values hold both. An
 * enum with members A and B yields 'A', 'B', 0 and 1, and the filter keeps 0 and 1. Without it,
 * the names would be turned into asset paths as well.
 */
const FLYING_ICON_TYPES = Object.values(FlyingIconType).filter((type) => typeof type === 'number');

/** First of all, so that whatever goes wrong afterwards can be told. */
export const POPUP_ASSETS = [AssetsNames.POPUP_ROOT, AssetsNames.LOADING_OVERLAY, AssetsNames.MESSAGE_POPUP];

/**
 * Gives two paths for each uniform, numbered from 1: two variants would yield material 1, masks 1,
 * material 2, masks 2. A higher number of variants therefore lengthens the preload by two steps
 * for each one added.
 */
const UNIFORMS = oneTo(TeamColors.VARIANTS_UNIFORM).flatMap((uniform) => [
  AssetsNames.getPlayerSkinMaterial(uniform),
  AssetsNames.getPlayerMasks(uniform),
]);

/**
 * Each entry becomes a loading step of its own, so adding or removing one also shifts the shares
 * of the loading bar. The icon getter is handed to map as a bare function: it is called without
 * its class as the receiver and also gets the index and the array, so it must rely on its first
 * argument alone.
 */
export const SCREEN_ASSETS = [
  AssetsNames.PLAYER_PREVIEW,
  AssetsNames.COMMON_SKINS_ATLAS,
  AssetsNames.SCORE,
  ...FLYING_ICON_TYPES.map(AssetsNames.getFlyingIcon),
  AssetsNames.LOADING_TEAM_INFO_LINE,
  AssetsNames.LOBBY_TEAM_INFO_LINE,
  AssetsNames.TEAM_SELECTION_LINE,
  AssetsNames.TEAM_AVATAR_ATLAS,
  AssetsNames.TEAM_AVATAR,
  AssetsNames.MATCH,
  AssetsNames.MATCH_SEPARATOR,
  AssetsNames.CHAT_MESSAGE_USER,
  AssetsNames.NEWS_MESSAGE,
  AssetsNames.LOCAL_LEADERBOARD_LINE,
  AssetsNames.SLOT_CARD_ATLAS,
  AssetsNames.BOT_AVATAR_ATLAS,
  ...UNIFORMS,
  AssetsNames.GO_BUTTON_MULTIPLIER_ATLAS,
  AssetsNames.LIVE_MATCH_REWARD_WINDOW,
  AssetsNames.STORE,
  AssetsNames.STORE_ATLAS,
  AssetsNames.STORE_PRODUCT,
  AssetsNames.LEADERBOARD_LINE,
  AssetsNames.LEADERBOARD_GLOBAL_LINE,
  AssetsNames.SEASON_TROPHY,
  AssetsNames.SEASON_TROPHY_SHELF,
  AssetsNames.SEASON_TROPHY_ATLAS,
  AssetsNames.TUTORIAL_HAND,
  AssetsNames.HOLE_OVERLAY,
  AssetsNames.TUTORIAL_LOCKED_MATCH,
  AssetsNames.TUTORIAL_ANNOTATION,
  AssetsNames.TUTORIAL_SKIP_BUTTON,
  AssetsNames.TUTORIAL_NPC,
  AssetsNames.COUNTRY_FLAGS_ATLAS,
  AssetsNames.LEAGUE_ICON_ATLAS,
  AssetsNames.NEWS_ICON_ATLAS,
  AssetsNames.GAME_PLAYER_AVATAR,
  AssetsNames.GAME_AVATAR_GLOW,
  AssetsNames.GAME_FIELD_BALL,
  AssetsNames.AVAILABLE_MINIGAMES_CARD,
  AssetsNames.SLOT_BONUS,
  AssetsNames.MATCH_REWARD_GOAL_INFO,
  AssetsNames.MATCH_REWARD_GOAL_TEAM_LABEL,
  AssetsNames.UPPER_UI_GOAL_POINTS_STATS_LINE,
  AssetsNames.GOLDEN_BOOT_REWARD_ICON_ATLAS,
  AssetsNames.GOLDEN_BOOT_STEP,
  AssetsNames.GOOLDEN_BOOT_LEADERBOARD_LINE,
  AssetsNames.SCHEDULE_MATCH_LINE,
  AssetsNames.SCHEDULE_BUTTON,
  AssetsNames.TOURNAMENT_RESULT_LINE,
  AssetsNames.TOURNAMENT_SEPARATOR,
  AssetsNames.TOURNAMENT_FINAL_SEPARATOR,
  AssetsNames.GOODS_ICONS_ATALS,
  AssetsNames.GAME_EMOJIS_ATLAS,
  AssetsNames.GAME_EMOJI_BUTTON,
  AssetsNames.STADIUM,
  AssetsNames.LOBBY_QUICK_MATCH,
  AssetsNames.LOBBY_QUICK_MATCH_CONTAINER,
  AssetsNames.LOBBY_QUICK_MATCH_MINI,
  AssetsNames.LOBBY_PENALTY_GAME_CONTAINER,
  AssetsNames.LOBBY_PENALTY_GAME,
  AssetsNames.LOBBY_PENALTY_GAME_MINI,
  AssetsNames.PENALTY_BUTTON_MULTIPLIER_ATLAS,
  AssetsNames.PENALTY_LEADERBOARD_LINE,
  AssetsNames.PENALTY_LEADERBOARD_LINE_MY,
  AssetsNames.GROUP_LEADERBOARD_LINE,
  AssetsNames.GROUP_LEADERBOARD_MY_LINE,
  AssetsNames.GROUP_DROPDOWN,
  AssetsNames.SCHEDULE_DAY_GROUP,
  AssetsNames.SCHEDULE_DAY_PLAYOFF,
  AssetsNames.GROUP_SCHEDULE_MATCH_LINE,
  AssetsNames.GROUP_SCHEDULE_RESULT_LINE,
];

/**
 * The slot symbols whose combination sound is preloaded. A symbol that gains such a sound needs an
 * entry here to be loaded along with the others.
 */
const SOUNDING_SYMBOLS = [
  SlotSymbolType.EXP_SMALL,
  SlotSymbolType.ENERGY,
  SlotSymbolType.GATE_SHOT_MINIGAME,
  SlotSymbolType.PASS_MINIGAME,
  SlotSymbolType.LOW,
  SlotSymbolType.EXP_BIG,
  SlotSymbolType.PRESENT,
  SlotSymbolType.SHIELD,
  SlotSymbolType.DUEL_MINIGAME,
];

/**
 * Loaded last in the preload, one step for each sound. Thirteen are named singly, three come from
 * the pass stages and nine from the slot symbols, and the kicks follow, numbered from 1. With four
 * kick sounds that would make 29 steps. The getters are passed to map bare, so they too must work
 * from their first argument and without a receiver.
 */
export const SOUNDS = [
  AudioAssetsNames.TAP_BUTTON,
  AudioAssetsNames.STADIUM_LOOP,
  AudioAssetsNames.MINIGAME_STADIUM_SUCCESS,
  AudioAssetsNames.MINIGAME_STADIUM_FAIL,
  AudioAssetsNames.MINIGAME_STADIUM_LOOP,
  AudioAssetsNames.PASS_STADIUM_FAIL,
  AudioAssetsNames.PASS_STADIUM_LOOP,
  ...PASS_STAGES.map(AudioAssetsNames.getPassStadiumLoopByStage),
  AudioAssetsNames.GATE_SHOT_START,
  AudioAssetsNames.CARD_ANTICIPATION,
  AudioAssetsNames.CARD_FLIP,
  AudioAssetsNames.SLOT_MERGE,
  AudioAssetsNames.GET_GOODS_ANIMATION,
  AudioAssetsNames.GET_STAMINA_ANIMATION,
  ...SOUNDING_SYMBOLS.map(AudioAssetsNames.getSlotCombinationSound),
  ...oneTo(AudioAssetsNames.COUNT_KICK_SOUND).map(AudioAssetsNames.getPlayerKickSound),
];

/** Pictures that the login screen does not wait for. They come during the login, the first to be shown first. */
export const AFTER_LOGIN_PICTURES = [
  'textures/stadium/views/Goalmouth',
  'textures/stadium/views/Overview',
  `scenes/${SceneNames.LOBBY_SCENE}`,
];
