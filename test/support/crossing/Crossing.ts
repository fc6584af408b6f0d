/*
 * Carries out one plan: `start` launches a session with an equipped newcomer, then `run` leads him
 * into the situation, lets the event strike, watches what follows and taps back. Faults from the
 * watch, the session's errors and exceptions gather in one list, which `run` throws at the end
 * together with the moves. As these lists and the watch are not reset, each run needs a new
 * instance.
 */
import { setImmediate } from 'node:timers/promises';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { SandboxStore } from '#game/platform/SandboxStore';
import type { Backend } from '#server/Backend';
import { Random } from '#server/world/Random';
import { levelStart } from '#server/world/rules';
import { Pilot } from '#tools/bench/game/Pilot';
import { compareCounters } from '../randomPlayer/compareCounters';
import { Session } from '../randomPlayer/Session';
import { shown } from '../road';
import { currentStep } from '../tutorial';
import type { Plan } from './plans';
import { PAYMENT_TIME } from './situations';
import { findPlight, namesOfBlocks, Watch } from './Watch';
import { WayBack } from './WayBack';

// All in milliseconds of the game's time.
const GLANCE = 200;
const SETTLING_TIME = 1200;
const PATIENCE = 120_000;
/** By then whatever the event has brought has come to rest. */
const AFTERMATH = 20_000;

/** The player may wait for what he has tapped, and then for what a return from the background fetches. */
const ANSWERS_IN_A_ROW = 4;
/** Enough to play any minigame to its end, or to choose a new team. */
const TAPS_TO_RETURN = 80;
const TAPS_TO_LEARN = 400;

/** Brings a player into a situation, lets something happen there, and has him find his way back to the match list. */
export class Crossing {
  private readonly moves: string[] = [];
  private readonly faults: string[] = [];
  /**
   * The pilot waits through `wait`, so its searches fall under the limit of `PATIENCE` too.
   */
  private readonly pilot = new Pilot(engine, facade, (time) => this.wait(time));
  private readonly wayBack = new WayBack((move) => this.note(move));
  private readonly watch: Watch;
  private readonly timeForAnswers: number;

  private constructor(
    private readonly plan: Plan,
    readonly session: Session,
  ) {
    // With the default of 4 answers and a slowness of 3000 this gives 12,000 ms, which the watch
    // bears on top of its own patience.
    this.timeForAnswers = (plan.situation.answers ?? ANSWERS_IN_A_ROW) * plan.slowness;
    this.watch = new Watch(this.timeForAnswers + (plan.situation.wait ?? 0));
  }

  get backend(): Backend {
    return this.session.backend;
  }

  static async start(plan: Plan): Promise<Crossing> {
    const { situation, event } = plan;
    // Later spreads win: the situation's world overrides the event's, and both override these
    // defaults.
    const world = { seating: 'member', lively: false, ...event.world, ...situation.world } as const;
    const session = await Session.launch(new Random(1), world, (backend) => {
      backend.switches.forNewcomer(() => {
        // Comes before the situation's own preparation, which can thus replace these balances.
        equip(backend);
        situation.prepare?.(backend);
      });
      return {
        platform: event.platform ?? BuildTypePlatform.ANDROID,
        frameSize: { width: 1080, height: 1920 },
        language: 'en',
        store: createSlowStore(),
      };
    });
    return new Crossing(plan, session);
  }

  /** Rejects with what was wrong, in one line, and the moves that led there. */
  async run(): Promise<void> {
    try {
      await this.arrive();
      this.note(`here it happens (${describeFlows()})`);
      await this.plan.event.strike(this);
      await this.observe(this.timeForAnswers + AFTERMATH);
      this.session.network.mend();
      await this.goBack();
      this.faults.push(...this.watch.conclude());
      // The counters are compared only when nothing else went wrong; a crossing with faults has
      // failed already.
      if (this.faults.length === 0) this.faults.push(...(await compareCounters(this.session)));
    } catch (error) {
      // Joins the faults found before it, so an exception doesn't hide them.
      this.faults.push(error instanceof Error ? error.message : String(error));
    }
    if (this.faults.length === 0) return;
    // Repeated faults are told once, and line breaks become spaces: `CrossingsReporter` takes the
    // first line as the fault and the second as the command.
    const faults = [...new Set(this.faults)].join('; ').replace(/\s+/g, ' ');
    const again = `Again: KICKVALE_CROSSINGS="${this.plan.name}" npm run test:random`;
    throw new Error([faults, again, ...this.moves].join('\n'));
  }

  /** Lets time pass under the player's eyes. */
  async observe(time: number): Promise<void> {
    // Rounds up to whole glances: 1000 ms takes 5 of them, 1100 ms takes 6.
    for (let waited = 0; waited < time; waited += GLANCE) {
      await this.session.wait(GLANCE, { frame: 100 });
      this.watch.look();
    }
    // A rejection that nobody handles is reported only between two turns.
    await setImmediate();
    // Emptying the list keeps an error from being reported again by the next call.
    this.faults.push(...this.session.errors.splice(0));
  }

  private async arrive(): Promise<void> {
    const { situation, event, delay, slowness } = this.plan;
    const { way, lesson, sign, login = 'ButtonGuest' } = situation;
    const { network } = this.session;
    event.prepare?.();
    if (event.needsDailyCheck) network.holdBack('/dailyBonusMinigame/check');
    await this.pilot.open([login, 'NicknameGroup/ConfirmButton']);
    // The condition acts as well as asks: each check that doesn't find the lesson taps on.
    if (lesson) await this.until(() => currentStep() === lesson || this.wayBack.tapOn());
    for (const [index, step] of way.entries()) {
      if (index === 0) await this.until(() => this.wayBack.isAtEnd);
      if (typeof step === 'string') await this.pilot.find(step);
      await this.until(() => !findPlight());
      await this.wait(SETTLING_TIME);
      // Set just before the last step, so that the steps leading there don't suffer this delay,
      // while the answers to the last one can still be due when the event strikes.
      if (index === way.length - 1) network.lateness = () => slowness;
      if (typeof step === 'string') await this.pilot.press(step);
      else await step(this.backend);
    }
    // A given delay, even 0, replaces the waits for the sign and for settling, so the event
    // strikes that long after the last step.
    if (delay !== undefined) return this.wait(delay);
    if (sign) await this.until(() => shown(sign));
    await this.wait(SETTLING_TIME);
  }

  private async goBack(): Promise<void> {
    this.note(`the way back (${describeFlows()})`);
    const isLearning = currentStep() !== undefined;
    // In a lesson, refused taps are not looked for.
    const refused = isLearning ? [] : this.wayBack.findRefused();
    if (refused.length > 0) this.faults.push(`Refused for no reason: ${refused.join(', ')} (${describeFlows()})`);
    for (let taps = 0; !this.wayBack.isAtEnd; taps++) {
      // Checked before the tap, so he gets at most 80 taps, or 400 in a lesson, with a second of
      // watching after each.
      if (taps === (isLearning ? TAPS_TO_LEARN : TAPS_TO_RETURN)) throw new Error(`No way back (${describeFlows()})`);
      this.wayBack.tapOn();
      await this.observe(1000);
    }
  }

  private async until(condition: () => unknown): Promise<void> {
    while (!condition()) await this.wait(GLANCE);
  }

  private wait(time: number): Promise<void> {
    // Measured on the engine's clock as a whole, not from the start of this wait. `observe` waits
    // on the session directly, so this limit doesn't cut it short.
    if (engine.clock.now() > PATIENCE) throw new Error(`He never got there (${describeFlows()})`);
    return this.session.wait(time, { frame: 50 });
  }

  private note(move: string): void {
    // At 12,345 ms the line starts with "  12.3 s"; the padding aligns the moves.
    this.moves.push(`${(engine.clock.now() / 1000).toFixed(1).padStart(6)} s  ${move}`);
  }
}

/**
 * Goes into moves and errors, to show what held the input or was still running at that moment.
 */
function describeFlows(): string {
  const scenarios = facade.retrieveProxy(ModelActionsProxy).getAllActions();
  const names = scenarios.map((scenario) => scenario.getActionName());
  return `blocks: ${namesOfBlocks() || 'none'}; scenarios: ${names.join(', ') || 'none'}`;
}

/** Every feature is unlocked, and nothing costs too much. */
function equip({ switches }: Backend): void {
  switches.setBalance(GoodsType.EXPERIENCE, levelStart(41));
  switches.setBalance(GoodsType.STAMINA, 500);
  switches.setBalance(GoodsType.GOLD, 500);
  switches.shortenShootOuts(2);
}

function createSlowStore(): SandboxStore {
  // The payment settles on the game's clock, so an event can strike while it is still open.
  const pay = () => new Promise<'pay'>((settle) => engine.clock.after(PAYMENT_TIME, () => settle('pay')));
  return new SandboxStore(undefined, pay);
}
