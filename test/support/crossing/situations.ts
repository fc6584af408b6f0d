import { facade } from '#engine/framework/Facade';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { SaleWindowNotifications } from '#game/constants/store/SaleWindowNotifications';
import type { Backend, BackendOptions } from '#server/Backend';
import { levelStart } from '#server/world/rules';
import { LOBBY_SCREENS, WINDOWS } from '#tools/bench/game/tour';
import { finishMatch, passMidnight } from './events';

/** What the player taps, or what happens to him. */
type Step = string | ((backend: Backend) => unknown);

export interface Situation {
  readonly world?: BackendOptions;
  /** Sets the newcomer up before he gets his first answer. */
  readonly prepare?: (backend: Backend) => unknown;
  /** The button on the login screen, if not a guest's. */
  readonly login?: string;
  /** From the match list, which a newcomer reaches by himself. The last step brings him there. */
  readonly way: readonly Step[];
  /** The step of the tutorial to which he plays, for one who learns. */
  readonly lesson?: string;
  /** What shows then, if it takes a while to come. */
  readonly sign?: string;
  /** For how long things run there by themselves, in milliseconds. */
  readonly lasts?: number;
  /** For how long he has to wait there for something else than the back-end. */
  readonly wait?: number;
  /** How many answers he waits for in a row, if more than usual. */
  readonly answers?: number;
  readonly needsTeam?: false;
  readonly isOnIos?: false;
  readonly needsDailyCheck?: boolean;
}

/** The phone's store takes so long to tell how its sheet was answered. */
export const PAYMENT_TIME = 15_000;

const PLAY = 'LiveIcon/../../Button';
const GO = 'GoButton/Button';
const PENALTY = 'PenaltyMatch/Button';
/** In the bar that also shows in a match. */
const NAVIGATION = ['PlayerButton', 'ShopButton', 'TeamButton', 'NewsButton', 'ChatButton'];

const startQuickMatch = ({ switches }: Backend) => switches.announceQuickMatch({ atOnce: true });
const deal = (hand: string) => (backend: Backend) => backend.switches.nextTurns(hand);
const minigame = (hand: string): Situation => ({ prepare: deal(hand), way: [PLAY, GO] });
/** Its outcome runs by itself. */
const choice = (hand: string, tap: string): Situation => ({ prepare: deal(hand), way: [PLAY, GO, tap], lasts: 4000 });

/** One of each kind: an entry, a bubble, a turn, a shot, the way back, a scroll, a pass and the end. */
const lessons = ['1.2', '1.3', '1.5', '1.9', '1.11', '2.1', '2.4', '2.12'].map((lesson): [string, Situation] => [
  `lesson ${lesson}`,
  { world: { seating: 'tutorial' }, way: [], lesson, needsTeam: false },
]);

const screens: [string, Situation][] = Object.entries({ ...LOBBY_SCREENS, ...WINDOWS }).map(([name, way]) => [
  name,
  { way },
]);
const screensInMatch: [string, Situation][] = screens
  .filter(([, { way }]) => NAVIGATION.includes(String(way[0])))
  .map(([name, { way }]) => [`${name} in a match`, { way: [PLAY, ...way] }]);

/** Wherever a player may be when something happens. */
export const SITUATIONS: Readonly<Record<string, Situation>> = {
  ...Object.fromEntries([...screens, ...screensInMatch, ...lessons]),
  friends: { way: WINDOWS.friends, isOnIos: false },
  match: { way: [PLAY] },
  turn: { prepare: deal('LLC'), way: [PLAY, GO], lasts: 4000 },
  'level-up': {
    prepare({ switches }) {
      switches.setBalance(GoodsType.EXPERIENCE, levelStart(42) - 1);
      switches.nextTurns('CCC');
    },
    way: [PLAY, GO],
    sign: 'LevelUpWindow',
  },
  'personal offer': {
    world: { promotions: true },
    prepare: ({ switches }) => switches.setBalance(GoodsType.STAMINA, 0),
    way: [PLAY, GO],
    sign: 'PersonalOfferWindow',
  },
  'gate shot': minigame('GGG'),
  'shot at goal': choice('GGG', 'Targets/Target_1'),
  pass: minigame('KKK'),
  'passed ball': choice('KKK', 'Target/Target_0/Target'),
  duel: minigame('VVV'),
  'played duel card': choice('VVV', 'MyCards/DuelCard_1'),
  present: minigame('PPP'),
  'given present': choice('PPP', 'Option_0'),
  'slot bonuses': { way: [PLAY, 'Slider/InfoButton'] },
  'quick match': { way: [startQuickMatch, 'QuickMatch/Button'] },
  'quick match ranking': {
    way: [startQuickMatch, 'QuickMatch/Button', 'QuickMatchInfoWindow/Content/CloseBigButton', 'RankingsButton'],
  },
  'match reward': { way: [PLAY, finishMatch], sign: 'CollectButton' },
  'collected match reward': { way: [PLAY, finishMatch, 'CollectButton'] },
  'penalty queue': { way: [PENALTY], sign: 'QueueContent' },
  'shoot-out': { way: [PENALTY], sign: 'TopContent' },
  'penalty result': { way: [PENALTY], sign: 'RewardContent' },
  'penalty reward': {
    prepare({ switches, world: { penaltyRooms } }) {
      penaltyRooms.addPoints(switches.me, penaltyRooms.current().id, 500);
      switches.endPenaltyRoom();
    },
    way: [PENALTY],
  },
  'daily bonus': { way: [passMidnight], sign: 'DailyBonusUI', needsDailyCheck: true },
  'daily shot': { way: [passMidnight, 'Targets/Target_1'], lasts: 4000, needsDailyCheck: true },
  'start bonus': {
    world: { startBonus: true },
    way: [startQuickMatch],
    sign: 'LiveMatchRewardWindow',
  },
  'new season': { way: [({ switches }) => switches.endSeason()], sign: 'LeagueCaption' },
  sale: { world: { promotions: true }, way: [() => facade.sendNotification(SaleWindowNotifications.START_SCENARIO)] },
  message: { way: [({ switches }) => switches.teams.kick()], sign: 'MessagePopup', needsTeam: false },
  'new trophy': {
    prepare: ({ switches }) => switches.fillTrophyShelf(),
    way: ['PlayerButton'],
    sign: 'TrophyAppearFX',
  },
  'claimed boots reward': {
    prepare: ({ switches }) => switches.setBalance(GoodsType.GOLDEN_BOOT, 100),
    way: ['Content/GoldenBoot', 'Layout/CollectButton'],
  },
  'gifted shot': {
    prepare({ switches: { me, teams }, world }) {
      const [from] = teams.mates();
      me.account.news = [];
      world.news.add(me, NewsMessageType.PLAYER_PRESENT, { from, action: SlotActionType.GATE_SHOT_MINIGAME });
    },
    way: [PLAY, 'NewsButton', 'Reward/Button'],
    sign: 'Targets/Target_0',
  },
  'team requests': {
    world: { seating: 'captain' },
    prepare: ({ switches: { teams } }) => teams.close(),
    way: ['TeamButton', 'RequestsButton'],
  },
  'team wizard': { way: ['TeamButton', 'TransfersButton', 'CreateTeamButton'] },
  credits: { way: ['PlayerButton', 'SettingsButton', 'CreditsButton'] },
  payment: {
    login: 'ButtonGoogle',
    wait: PAYMENT_TIME,
    way: ['ShopButton', 'Tabs/TabGold', 'Layout/StoreProduct/Button'],
  },
  'sign-in before a purchase': {
    wait: PAYMENT_TIME,
    // The login, the new player's data, and then those of the payment.
    answers: 7,
    way: ['ShopButton', 'Tabs/TabGold', 'Layout/StoreProduct/Button', 'Layout/ButtonGoogle'],
  },
  'deleted account': {
    way: ['PlayerButton', 'SettingsButton', 'DeleteAccount/Button', 'ButtonContainer/ConfirmButton'],
    needsTeam: false,
  },
  'energy for gold': { way: ['ShopButton', 'Layout/StoreProduct/Button'] },
  'team selection': { world: { seating: 'none' }, way: [], sign: 'TeamSelectionLine', needsTeam: false },
};
