import { Accounts } from './Accounts';
import { Applications } from './Applications';
import { Chat } from './Chat';
import { DailyBonuses } from './DailyBonuses';
import { Founder } from './Founder';
import { Leagues } from './Leagues';
import { MatchRewards } from './MatchRewards';
import { News } from './News';
import { Players } from './Players';
import type { Pushes } from './Pushes';
import { Duels } from './play/Duels';
import { GateShots } from './play/GateShots';
import { Passes } from './play/Passes';
import { Pitch } from './play/Pitch';
import { Presents } from './play/Presents';
import { SimulatedPlay } from './play/SimulatedPlay';
import { Spoils } from './play/Spoils';
import { Turns } from './play/Turns';
import { QuickMatches } from './QuickMatches';
import type { Random } from './Random';
import { Script } from './Script';
import { Simulation } from './Simulation';
import { STATE_FORMAT, type State, type Team } from './State';
import { Teams } from './Teams';
import { Timetable } from './Timetable';
import type { Timing } from './Timing';
import { Trophies } from './Trophies';
import { Wallets } from './Wallets';

/** What may be changed while the world runs. */
export interface WorldOptions {
  /** Where a new account finds itself: in a simulated team of its country, at the head of one, or in none. */
  seating: 'member' | 'captain' | 'none';
  guestsAllowed: boolean;
  minRequiredVersion: string;
  /** What the geolocation service says, and the country of a player who names none. */
  country: string;
  /** Whether the simulated players do anything. Without them a test hears only of its own moves. */
  lively: boolean;
  /** These three reach a player unasked, so a test gets them only if it wants them. */
  dailyBonus: boolean;
  startBonus: boolean;
  /** Whether simulated players shoot at people's goals, which wears out their shields. */
  attacks: boolean;
}

export interface WorldSetup {
  options: WorldOptions;
  clock: () => number;
  random: Random;
  timing: Timing;
  pushes: Pushes;
  saved?: State;
}

/** The game as the servers see it: the state, one keeper for each part of it, and the passing of time. */
export class World {
  readonly options: WorldOptions;
  readonly random: Random;
  readonly timing: Timing;
  readonly pushes: Pushes;
  readonly state: State;
  /** The clock's time at the last `update`, or the time of the step being played. */
  now: number;

  readonly accounts = new Accounts(this);
  readonly applications = new Applications(this);
  readonly chat = new Chat(this);
  readonly dailyBonuses = new DailyBonuses(this);
  readonly duels = new Duels(this);
  readonly founder = new Founder(this);
  readonly gateShots = new GateShots(this);
  readonly leagues = new Leagues(this);
  readonly matchRewards = new MatchRewards(this);
  readonly news = new News(this);
  readonly passes = new Passes(this);
  readonly pitch = new Pitch(this);
  readonly players = new Players(this);
  readonly presents = new Presents(this);
  readonly quickMatches = new QuickMatches(this);
  readonly simulatedPlay = new SimulatedPlay(this);
  readonly spoils = new Spoils(this);
  readonly teams = new Teams(this);
  readonly timetable = new Timetable(this);
  readonly trophies = new Trophies(this);
  readonly turns = new Turns(this);
  readonly wallets = new Wallets(this);
  readonly script = new Script();
  private readonly simulation = new Simulation(this);
  private readonly clock: () => number;

  constructor({ options, clock, random, timing, pushes, saved }: WorldSetup) {
    this.options = options;
    this.clock = clock;
    this.random = random;
    this.timing = timing;
    this.pushes = pushes;
    this.now = clock();
    this.state = saved ?? {
      format: STATE_FORMAT,
      time: this.now,
      lastId: 0,
      season: { number: 1, start: this.now, end: this.now + timing.season },
      players: new Map(),
      teams: new Map(),
      matches: new Map(),
    };
    if (saved) this.accounts.restore();
    else this.founder.foundWorld();
  }

  createId(prefix: string): string {
    return `${prefix}${++this.state.lastId}`;
  }

  /**
   * Plays the world up to the clock's time. Of a long absence only two parts are played: the matches that were
   * under way, to their end, and the last minutes.
   */
  update(): void {
    const { state, timing } = this;
    const target = this.clock();
    const recent = target - timing.catchUp;
    // A clock that was set back must not freeze the world until it has caught up again.
    state.time = Math.min(state.time, target);
    while (state.time + timing.step <= target) {
      state.time += timing.step;
      if (state.time < recent && this.timetable.running().length === 0) state.time = recent;
      this.now = state.time;
      this.step(state.time >= recent ? this.teams.watched() : []);
    }
    this.now = target;
  }

  private step(watched: Team[]): void {
    this.timetable.step();
    this.leagues.step();
    for (const team of watched) {
      this.timetable.plan(team);
      this.applications.dropExpired(team);
    }
    if (watched.length > 0) this.quickMatches.plan();
    if (this.options.lively) this.simulation.step(watched);
  }
}
