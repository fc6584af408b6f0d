/*
 * Drives a whole game by chance, in bouts of moves, and throws when something goes wrong. Each
 * move may spoil the network, change something at the back-end, leave the game, wait or touch a
 * target, and ends with `check`, which looks for errors and new places. What a touch brought about
 * is fed back into the tastes that choose the next target. After a bout `recover` mends the
 * network and waits for old obstacles to go, and only then are the counters compared. All chance
 * comes from one seeded generator, so an added or dropped draw changes every move after it.
 */
import { setImmediate } from 'node:timers/promises';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import type { Point } from '#engine/math/geometry';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { Random } from '#server/world/Random';
import { tap } from '../engine';
import { currentStep, SKIP_BUTTON, wantedControl } from '../tutorial';
import { compareCounters } from './compareCounters';
import { HAPPENINGS, newestPerson } from './happenings';
import { MISHAPS } from './LockstepNetwork';
import { Places, TUTORIAL_END } from './Places';
import { Session } from './Session';
import { findTargets, pathOf, spotOn, type Target } from './screen';
import { type Effect, isLarge, Tastes } from './Tastes';

/**
 * Three bouts of 60 make 180 moves, besides those spent on the tutorial and on recovering.
 */
const BOUTS = 3;
const MOVES_A_BOUT = 60;
/** Enough to play any minigame to its end by chance, and to outlast any request. */
const MOVES_TO_RECOVER = 150;
/** Enough for the whole tutorial, and for a few modules over again. */
const MOVES_TO_LEARN = 1500;
const MOVES_TOLD = 25;
const ODD_TEXTS = ['good game', '', ' ', 'x', 'no!way', '<b>ö</b> 😀', 'W'.repeat(300)];

/**
 * Plays a game that it does not know, on a network that it spoils now and then. After each bout the network is mended,
 * and the game must come free again and show what the back-end has in its books. The same seed makes the same moves.
 */
export class RandomPlayer {
  readonly moves: string[] = [];
  readonly places = new Places();
  private readonly tastes: Tastes;
  /** Whether it sits through the tutorial. The others skip it sooner or later. */
  private readonly isPupil: boolean;
  /**
   * The number of places at the last check. `check` compares with it to tell whether the latest
   * move led somewhere new.
   */
  private placesSeen = 0;
  private isSomewhereNew = false;

  private constructor(
    private readonly seed: number,
    private readonly random: Random,
    readonly session: Session,
  ) {
    this.tastes = new Tastes(random);
    this.isPupil = random.chance(0.7);
  }

  static async start(seed: number): Promise<RandomPlayer> {
    const random = new Random(seed);
    // The session draws from the same generator first, then the constructor. Changing that order
    // gives every seed another game.
    return new RandomPlayer(seed, random, await Session.start(random));
  }

  /** Rejects with the seed and the last moves. */
  async play(bouts = BOUTS): Promise<void> {
    try {
      for (let bout = 0; bout < bouts; bout++) {
        // The chance that a move spoils the network, drawn once a bout. At 0.12 that is about 7
        // times in 60 moves; at 0 there is none of it.
        const trouble = this.random.pick([0, 0.03, 0.12]);
        if (this.random.chance(0.3)) this.slowDown();
        for (let move = 0; move < MOVES_A_BOUT; move++) {
          // Asked before each move, as the tutorial may begin in the middle of a bout.
          if (this.isPupil && currentStep()) await this.learn(trouble);
          await this.move(trouble);
        }
        await this.recover();
        // Comes after `recover`, because answers still late or lost would make the two sides
        // differ for good reason. Only the first difference is told.
        const [difference] = await compareCounters(this.session);
        if (difference) throw new Error(difference);
      }
    } catch (cause) {
      const fault = cause instanceof Error ? cause.message : cause;
      throw new Error(`${fault}\n\n${this.describe()}`, { cause });
    }
  }

  /** Does mostly what the tutorial asks for, and anything at all in between, until it is through. */
  private async learn(trouble: number): Promise<void> {
    const { backend } = this.session;
    const { account } = backend.switches.me;
    // Ends when the account has no progress left to make, or when the back-end's newest person
    // belongs to another account.
    const isLearning = () => account.tutorialProgress !== undefined && newestPerson(backend)?.account === account;
    for (let move = 0; isLearning(); move++) {
      if (move === MOVES_TO_LEARN) throw new Error(`The tutorial stands at ${currentStep()}`);
      // For the first 500 moves the network is spoilt half as often as in the bout, and after that
      // no more, so that the tutorial can be finished.
      if (this.random.chance(0.15)) await this.move(move < MOVES_TO_LEARN / 3 ? trouble / 2 : 0);
      else await this.obey();
    }
    // The loop also ends when another account takes over, and that is not the end of the tutorial.
    if (account.tutorialProgress === undefined) this.places.visit(TUTORIAL_END);
  }

  private async obey(): Promise<void> {
    const control = wantedControl();
    this.note(control ? `obey: tap ${pathOf(control)}` : 'obey: wait');
    if (control) tap(control);
    await this.session.wait(this.random.pick([100, 700]), { frame: 100 });
    await this.check();
  }

  private async move(trouble: number): Promise<void> {
    const { random } = this;
    if (random.chance(trouble)) this.spoilNetwork();
    if (random.chance(0.02)) await this.letHappen();
    // Leaving is likelier right after a new place: 0.15, against 0.05 at a trouble of 0.12 and
    // 0.01 at none.
    if (random.chance(this.isSomewhereNew ? 0.15 : 0.01 + trouble / 3)) await this.leaveAndReturn();
    else if (random.chance(0.04)) await this.idle(random.pick([5000, 20_000, 60_000, 240_000]));
    else await this.touchSomething({ isHasty: random.chance(0.25) });
    await this.check();
  }

  private async recover(): Promise<void> {
    this.note('the network is sound');
    this.session.network.mend();
    // Only what stands in the way now has to go. With A and B here and B and C after a move, just
    // B is left: C is new, and ordinary play brings up such blocks all the time.
    let standing = obstacles();
    let hasLedOn = false;
    // Goes round at least once even with nothing in the way, since some touch must also have an
    // effect.
    for (let move = 0; standing.length > 0 || !hasLedOn; move++) {
      if (move === MOVES_TO_RECOVER) {
        throw new Error(standing.length > 0 ? `For good: ${standing.join(', ')}` : 'No touch leads on');
      }
      // Every second choice is open-minded, beginning with the second move.
      const effect = await this.touchSomething({ isOpenMinded: move % 2 === 1 });
      hasLedOn ||= effect !== 'nothing';
      await this.check();
      const left = obstacles();
      standing = standing.filter((obstacle) => left.includes(obstacle));
    }
  }

  private async touchSomething({ isHasty = false, isOpenMinded = false }): Promise<Effect> {
    const { session, random } = this;
    const targets = findTargets();
    // A pupil never picks the skip button, not even in its random moves.
    const choice = this.isPupil ? targets.filter(({ path }) => !path.endsWith(SKIP_BUTTON)) : targets;
    const target = this.tastes.choose(choice, isOpenMinded);
    if (!target) return this.idle(2000).then(() => 'nothing');
    // Taken before the finger goes down, so that the whole touch is measured against them.
    const [reloads, requests] = [session.reloads, this.countRequests()];
    // Both leave the finger down and return where to lift it. Large targets are mostly dragged,
    // small ones mostly tapped.
    const liftAt = await (random.chance(isLarge(target) ? 0.6 : 0.08) ? this.drag(target) : this.press(target));
    // Read just before the lift, so that a difference right after it comes from the lift and not
    // from the time the press took.
    const notifications = session.notifications;
    engine.input.pointerUp(0, liftAt);
    // Pushes and timers send requests too.
    const wasHeard = session.notifications > notifications;
    // A text field opened by the touch is filled and left at once, so it does not stay open for
    // the next move.
    if (session.game.host.textInput.isOpen) this.type();
    if (isHasty) {
      // Too soon to tell what came of it.
      await session.wait(random.pick([0, 0, 20, 100, 300]));
      return 'nothing';
    }
    await session.wait(400);
    // Settled before the wait below, during which other requests may go out.
    let effect: Effect = wasHeard && this.countRequests() > requests ? 'request' : 'nothing';
    await this.waitForTurn();
    // Compared only after the blocks are gone, with all targets and not just those a pupil may
    // choose.
    if (effect === 'nothing' && pathsOf(findTargets()) !== pathsOf(targets)) effect = 'change';
    // A reload outranks the other effects, as it would bring requests and changes of its own.
    if (session.reloads > reloads) effect = 'reload';
    this.tastes.learn(target, effect);
    return effect;
  }

  private async press(target: Target): Promise<Point> {
    const { random } = this;
    const edge = spotOn(target.node, random.pick([0.02, 0.98]), random.next());
    // One tap in five lands near the edge of the target instead of at its usual point.
    const point = random.chance(0.2) ? edge : target.point;
    const time = random.pick([0, 0, 80, 150]);
    this.note(`tap ${target.path}${point === edge ? ' on its edge' : ''} for ${time} ms`);
    engine.input.pointerDown(0, point);
    await this.session.wait(time);
    return point;
  }

  private async drag({ path, point }: Target): Promise<Point> {
    const { random } = this;
    const by: Point = { x: random.between(-400, 400), y: random.between(-900, 900) };
    // With a `by.x` of 400, the four shares move the finger 100, 200, 300 and 400 to the side, 33
    // ms apart.
    const at = (share: number) => ({ x: point.x + by.x * share, y: point.y + by.y * share });
    this.note(`drag ${path} by ${by.x}, ${by.y}`);
    engine.input.pointerDown(0, point);
    for (const share of [0.25, 0.5, 0.75, 1]) {
      await this.session.wait(33);
      engine.input.pointerMove(0, at(share));
    }
    return at(1);
  }

  private type(): void {
    const { textInput } = this.session.game.host;
    const text = this.random.chance(0.6) ? `Mila${this.random.between(1, 99)}` : this.random.pick(ODD_TEXTS);
    this.note(`type "${text.slice(0, 20)}"`);
    textInput.replaceAll(text);
    if (this.random.chance(0.5)) textInput.pressReturn();
    // Return may have closed the field already.
    if (textInput.isOpen) textInput.leave();
  }

  private idle(milliseconds: number): Promise<void> {
    this.note(`wait ${milliseconds / 1000} s`);
    return this.session.wait(milliseconds);
  }

  /** Sits out a load or an animation, for a while. */
  private async waitForTurn(): Promise<void> {
    const { activeBlocks } = facade.retrieveProxy(UserInputProxy);
    // A block that still allows some notifications waits for the player, so sitting it out would
    // be no use.
    const isBusy = () => activeBlocks.some(({ allowedNotifications }) => !allowedNotifications?.length);
    // At most 12 waits of 400 ms, so 4.8 s. A block that lasts longer is left to the next moves,
    // and in the end to `recover`.
    for (let waits = 0; waits < 12 && isBusy(); waits++) await this.session.wait(400);
  }

  private async leaveAndReturn(): Promise<void> {
    const time = this.random.pick([0, 2000, 30_000, 200_000, 400_000]);
    const { phone } = this.session.game.platform;
    this.note(`away for ${time / 1000} s`);
    phone.emit('pause');
    // The network is then gone for as long as the player is.
    if (this.random.chance(0.25)) this.cutOff(time);
    await this.session.wait(time, { frames: false });
    phone.emit('resume');
  }

  private async letHappen(): Promise<void> {
    const { backend } = this.session;
    // Until the newest person has a team, nothing happens and no move is noted.
    if (!newestPerson(backend)?.teamId) return;
    const [name, happen] = this.random.pick(Object.entries(HAPPENINGS));
    this.note(name);
    happen(backend, this.random);
    // The real thing is announced, so no request crosses the news of it.
    await this.session.wait(500);
  }

  private spoilNetwork(): void {
    if (this.random.chance(0.15)) {
      this.cutOff(this.random.pick([1000, 3000, 20_000]));
      return;
    }
    const mishap = this.random.pick(MISHAPS);
    const count = this.random.pick([1, 1, 2, 5]);
    this.note(`the next ${count} requests: ${mishap}`);
    this.session.isFailureExpected = true;
    // They queue behind mishaps not yet met, and each request takes one.
    this.session.network.mishaps.push(...Array(count).fill(mishap));
  }

  /** For the rest of the bout some answers outlast several moves, also those that the player does not wait for. */
  private slowDown(): void {
    const { random } = this;
    this.note('some answers take long');
    // Called anew for each answer, so about three in ten come 5 to 29 s later. `recover` ends it
    // by mending the network.
    this.session.network.lateness = () => (random.chance(0.3) ? random.between(5000, 29_000) : 0);
  }

  private cutOff(milliseconds: number): void {
    this.note(`no network for ${milliseconds / 1000} s`);
    this.session.isFailureExpected = true;
    this.session.network.cutOff(milliseconds);
  }

  private async check(): Promise<void> {
    // A rejection that nobody handles is reported only between two turns.
    await setImmediate();
    this.places.lookAround();
    // Holds for one move only: the next check clears it unless the count has grown again.
    this.isSomewhereNew = this.places.count > this.placesSeen;
    this.placesSeen = this.places.count;
    const fault = this.session.errors.at(0);
    if (fault) throw new Error(fault);
  }

  /** Reports for the statistics go out at every turn, and get the player nowhere. */
  private countRequests(): number {
    return this.session.network.asked.filter((path) => !path.includes('/report')).length;
  }

  private note(move: string): void {
    // The game's time, not real time: 83456 ms gives 83.46 s, padded so that the moves line up.
    this.moves.push(`${(engine.clock.now() / 1000).toFixed(2).padStart(8)} s  ${move}`);
  }

  /**
   * Read at the moment of failure, so the blocks and scenarios are those in which the game got
   * stuck.
   */
  private describe(): string {
    const scenarios = facade.retrieveProxy(ModelActionsProxy).getAllActions();
    return [
      `Again: KICKVALE_SEEDS=${this.seed}-${this.seed} npm run test:random`,
      `Blocks: ${obstacles().join(', ')}`,
      `Scenarios: ${scenarios.map((scenario) => scenario.getActionName()).join(', ')}`,
      `Last requests: ${this.session.network.asked.slice(-6).join(' ')}`,
      ...this.moves.slice(-MOVES_TOLD),
    ].join('\n');
  }
}

const pathsOf = (targets: readonly Target[]): string => targets.map(({ path }) => path).join();

function obstacles(): string[] {
  const blocks = facade.retrieveProxy(UserInputProxy).activeBlocks.map(({ name }) => name);
  // The overlay is no block of the input proxy, so it is added by hand; otherwise a spinner that
  // never goes would pass unnoticed.
  return facade.hasMediator(OverlayRequests.BLOCK_SCREEN_WITH_OVERLAY) ? [...blocks, 'the spinner'] : blocks;
}
