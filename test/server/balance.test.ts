/** What the tables of a turn feel like to a newcomer. After a change of them, run this with BALANCE_PLAYERS=300. */
import { beforeAll, expect, test } from 'vitest';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import type { GoActionJson } from '#game/model/network/wire/game';
import { goalsOf, otherSide, resultFor, sideOf } from '#server/world/matches';
import { GATE_SHOT, isStakeOpenTo, PASS_TARGETS, STAKES } from '#server/world/play/tables';
import { Random } from '#server/world/Random';
import { levelOf } from '#server/world/rules';
import type { Match, Person } from '#server/world/State';
import { createTiming } from '#server/world/Timing';
import { World } from '#server/world/World';
import { MINUTE, SECOND } from './support';

/**
 * At least 10 are needed: a tenth of them become onlookers, and with none of those the shares
 * below are `NaN` and fail. The default of 50 gives 5 onlookers, 300 gives 30.
 */
const PLAYERS = Number(process.env.BALANCE_PLAYERS ?? 50);
const SITTING = 20 * MINUTE;
/**
 * The eager ones stop after this time. It must be enough to finish a match, since the test of
 * their energy reads their first result.
 */
const ONE_MATCH = 9 * MINUTE;
/** A busy machine takes many times as long as a quiet one. */
const TIME_TO_PLAY = 10 * PLAYERS * SECOND;

/** How long each thing takes on screen. */
const SECONDS = { turn: 3, gateShot: 9, passStage: 5, duel: 12, present: 5, levelUp: 5, lobby: 15 };

/**
 * A finished match as seen from the newcomer's team. One that is cut off by the end of his sitting
 * leaves no result.
 */
interface Result {
  result: ContestResultType;
  goals: number;
  against: number;
  scored: boolean;
  /** The other team's stars for each of his own team's. */
  handicap: number;
  /** For how long he had energy: `Infinity` if to the end. */
  energyLasted: number;
}

/** A newcomer in a world of his own, who plays without a break and makes no clever choices. */
class Newcomer {
  /**
   * In the order of play, which the tests rely on when they take the first match or leave it out.
   */
  readonly results: Result[] = [];
  turns = 0;
  /**
   * `Infinity` until it happens. `Math.min` then keeps the first time, and a player who never gets
   * there fails a limit such as 30 turns without a special case.
   */
  allMetAtTurn = Number.POSITIVE_INFINITY;
  secondLevelAt = Number.POSITIVE_INFINITY;

  /**
   * The only clock of this world, which reads it through `clock`. Nothing but `wait` moves it, so
   * a sitting of 20 minutes takes no longer than its computation.
   */
  private time = 0;
  private matchStart = 0;
  /**
   * Belongs to the match being played; `note` stores it and sets it back.
   */
  private energyLasted = Number.POSITIVE_INFINITY;
  private readonly world: World;
  private readonly me: Person;

  /** @param isEager plays at the highest stake that is open to him, and not at 1 */
  constructor(
    seed: number,
    isTrained = false,
    private readonly isEager = false,
  ) {
    const habits = { lively: true, dailyBonus: false, startBonus: true, promotions: false, attacks: true };
    this.world = new World({
      options: {
        seating: 'member',
        guestsAllowed: true,
        penaltyPassphrase: '',
        minRequiredVersion: '',
        country: 'Spain',
        ...habits,
      },
      clock: () => this.time,
      random: new Random(seed),
      timing: createTiming(1),
      pushes: {
        // Nobody is connected, so whatever the world wants to push goes nowhere.
        push: () => {},
        disconnect: () => {},
        markUpToDate: () => {},
        catchUp: () => {},
        isConnected: () => false,
        ownerOf: () => undefined,
        connectionOf: () => undefined,
      },
      // A world that logs anything fails the run, with the logged line as the message.
      log: (line) => expect.unreachable(line),
    });
    this.me = this.world.accounts.logIn({
      platform: SocialPlatformType.GUEST,
      token: 't',
      isTokenCustom: false,
    }).person;
    // Set by hand, as no client ever connects here.
    this.me.online = true;
    if (isTrained) this.train();
    this.wait(1);
  }

  /**
   * Plays match after match until the time is up, with a pause in the lobby after each finished
   * one. The end is checked before every turn, so a last turn may run a few seconds over it.
   */
  play(end = SITTING): this {
    while (this.time < end) {
      const match = this.nextMatch();
      this.matchStart = this.time;
      while (!match.finished && this.time < end) this.takeTurn(match);
      // Here the time ran out in the middle of a match, which has no result to note.
      if (!match.finished) break;
      this.note(match);
      this.world.matchRewards.claim(this.me, match.id);
      this.wait(SECONDS.lobby);
    }
    return this;
  }

  /**
   * Lets 30 matches go by without a turn of his own. However long they take, no end is set,
   * because the count is what gives the shares their weight.
   */
  watch(): this {
    while (this.results.length < 30) {
      const match = this.nextMatch();
      while (!match.finished) this.wait(30);
      this.note(match);
    }
    return this;
  }

  private train(): void {
    this.world.tutorial.begin(this.me);
    // The call does the work and tells whether to go on, so the loop needs no body.
    while (this.world.tutorial.completeModule(this.me));
  }

  /**
   * The first fixture is the one to play. `watch` asks again without letting time pass, so a
   * finished match must have left the head of the list by then, or it would be noted twice.
   */
  private nextMatch(): Match {
    return this.world.timetable.fixturesOf(this.me.teamId ?? '')[0];
  }

  private takeTurn(match: Match): void {
    const { world, me } = this;
    // Done before the balance is read, so that energy from the bonus counts for this turn. It is
    // called on every turn, so a repeated claim must do no harm.
    world.matchRewards.claimStartBonus(me, match.id);
    const energy = world.wallets.balance(me, GoodsType.STAMINA);
    if (energy === 0) {
      // Only the first time counts: dry after 4 minutes and again after 6 stays at 4. He then
      // waits without a turn, and `play` tries again until he has energy or the match is over.
      this.energyLasted = Math.min(this.energyLasted, this.time - this.matchStart);
      this.wait(SECONDS.lobby);
      return;
    }
    const level = levelOf(me);
    // With an energy of 7, a stake of 10 is out even if it is open to him. The eager player takes
    // the last that remains, so `STAKES` must be in rising order.
    const stakes = STAKES.filter(({ multiplier }) => multiplier <= energy && isStakeOpenTo(me, multiplier));
    const stake = this.isEager ? (stakes.at(-1)?.multiplier ?? 1) : 1;
    const segmentId = match.segments.findIndex(({ closed }) => !closed);
    const { action } = world.turns.go(world.pitch.positionOf(me, match.id, segmentId, stake));
    this.turns++;
    this.wait(SECONDS.turn);
    if (action) this.playMinigame(action);
    if (me.account.minigamesMet.length === 4) this.allMetAtTurn = Math.min(this.allMetAtTurn, this.turns);
    if (levelOf(me) >= 2) this.secondLevelAt = Math.min(this.secondLevelAt, this.time);
    // `level` was read before the turn. A rise costs one pause, even if it is by more than one
    // level.
    if (levelOf(me) > level) this.wait(SECONDS.levelUp);
  }

  private playMinigame({ type, passInfo, duelInfo }: GoActionJson): void {
    const { world, me } = this;
    // Each answer names the mates of the next stage, and one without them ends the loop. He passes
    // to the first on the list, whoever that is.
    for (let mates = passInfo?.nextStageOptions; mates; ) {
      mates = world.passes.play(me, PASS_TARGETS[mates][0], PASS_TARGETS[mates]).nextStageOptions;
      this.wait(SECONDS.passStage);
    }
    if (duelInfo) {
      // Takes the card with the best chances; a card that is missing or has none counts as 0. This
      // is the one choice he makes by comparing.
      const [strongest] = (duelInfo.playerCards ?? []).toSorted((a, b) => (b?.chances ?? 0) - (a?.chances ?? 0));
      world.duels.play(me, strongest?.type ?? 0);
      this.wait(SECONDS.duel);
    }
    if (type === SlotActionType.PRESENT) {
      world.presents.send(me, 0);
      this.wait(SECONDS.present);
    }
    // Asked last and of the account, not of `type`, because an action may still be open after the
    // passes or the duel.
    if (me.account.action) {
      world.gateShots.play(me, world.random.pick(GATE_SHOT.targets));
      this.wait(SECONDS.gateShot);
    }
  }

  private note(match: Match): void {
    const { teams } = this.world;
    const side = sideOf(match, this.me) ?? 'L';
    const goals = goalsOf(match, side);
    // The stars are those after the match. If his team has 2 and the other 3, the handicap is 1.5.
    const [own, other] = [side, otherSide(side)].map((each) => teams.stars(teams.get(match.teamIds[each])));
    this.results.push({
      handicap: other / own,
      result: resultFor(match, side),
      goals: goals.length,
      against: goalsOf(match, otherSide(side)).length,
      scored: goals.some(({ striker }) => striker === this.me.id),
      energyLasted: this.energyLasted,
    });
    this.energyLasted = Number.POSITIVE_INFINITY;
  }

  /**
   * Time moves first and the world catches up with it afterwards, so matches and energy go on
   * while he looks at the screen.
   */
  private wait(seconds: number): void {
    this.time += seconds * SECOND;
    this.world.update();
  }
}

/**
 * An empty list gives `NaN`, which fails every comparison, so a group without results cannot pass
 * by accident.
 */
const share = <T>(list: T[], holds: (each: T) => boolean) => list.filter(holds).length / list.length;
const isWin = ({ result }: Result) => result === ContestResultType.WIN;

let players: Newcomer[];
let trained: Newcomer[];
let eager: Newcomer[];
let onlookers: Newcomer[];

beforeAll(() => {
  // The same seeds serve the groups with and without the tutorial, so these differ by the training
  // and not by their luck. The onlookers take negative seeds and get worlds of their own.
  const seeds = Array.from({ length: PLAYERS }, (_, seed) => seed + 1);
  players = seeds.map((seed) => new Newcomer(seed).play());
  trained = seeds.map((seed) => new Newcomer(seed, true).play());
  eager = seeds.map((seed) => new Newcomer(seed, true, true).play(ONE_MATCH));
  onlookers = seeds.slice(0, PLAYERS / 10).map((seed) => new Newcomer(-seed).watch());
}, TIME_TO_PLAY);

test.each<[string, (player: Newcomer) => boolean]>([
  ['meet every minigame within 30 turns', ({ allMetAtTurn }) => allMetAtTurn <= 30],
  ['reach level 2 within two minutes', ({ secondLevelAt }) => secondLevelAt <= 2 * MINUTE],
  ['score in their first match', ({ results }) => results[0].scored],
  ['have energy for their whole first match', ({ results }) => results[0].energyLasted === Number.POSITIVE_INFINITY],
])('nearly all newcomers %s, with the tutorial or without', (_, holds) => {
  // With 50 players, 43 must hold. The groups are checked apart, so that one cannot make up for
  // the other.
  expect(share(trained, holds)).toBeGreaterThanOrEqual(0.85);
  expect(share(players, holds)).toBeGreaterThanOrEqual(0.85);
});

test('energy matters from the second match on, and to nobody in the first minutes', () => {
  // Without the first match of each player, for which the test above demands energy to the end.
  const later = [...players, ...trained].flatMap(({ results }) => results.slice(1));
  const dry = share(later, ({ energyLasted }) => energyLasted < Number.POSITIVE_INFINITY);
  expect(dry).toBeGreaterThan(0.1);
  expect(dry).toBeLessThan(0.5);
  expect(share(eager, ({ results }) => results[0].energyLasted > 3 * MINUTE)).toBeGreaterThan(0.95);
});

test('a team wins about two matches in three with him, and one in three without', () => {
  const [played, watched] = [[...players, ...trained], onlookers].map((list) => list.flatMap(({ results }) => results));
  // With the margin this means a share between about 0.52 and 0.82; for the onlookers below it is
  // between about 0.18 and 0.48.
  expect(Math.abs(share(played, isWin) - 2 / 3)).toBeLessThan(0.15);
  expect(Math.abs(share(watched, isWin) - 1 / 3)).toBeLessThan(0.15);
});

test('the stars tell, and a newcomer begins against his equals', () => {
  // Matches against a team with more than twice the stars, and only those he did not play in, so
  // that his turns do not blur what the stars do.
  const tough = onlookers.flatMap(({ results }) => results.filter(({ handicap }) => handicap > 2));
  expect(share(tough, isWin)).toBeLessThan(0.25);
  const first = players.flatMap(({ results }) => results.slice(0, 2));
  expect(share(first, ({ handicap }) => handicap < 1.5)).toBeGreaterThan(0.9);
});

test('the scores are those of football', () => {
  const results = [...players, ...onlookers].flatMap((each) => each.results);
  // A 4:2 is within the limit, a 4:3 is not.
  expect(share(results, ({ goals, against }) => goals + against <= 6)).toBeGreaterThan(0.9);
  expect(share(results, ({ goals, against }) => goals + against === 0)).toBeLessThan(0.15);
});
