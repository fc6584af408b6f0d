import { describeError } from '../describeError';
import { Accounts } from './Accounts';
import { Applications } from './Applications';
import { Chat } from './Chat';
import { DailyBonuses } from './DailyBonuses';
import { stateDefaults } from './defaults';
import { Founder } from './Founder';
import { MatchRewards } from './MatchRewards';
import { startOf } from './matches';
import { News } from './News';
import { Players } from './Players';
import type { Pushes } from './Pushes';
import { PenaltyGames } from './penalty/PenaltyGames';
import { PenaltyRooms } from './penalty/PenaltyRooms';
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
import { Recruitment } from './Recruitment';
import { Referee } from './Referee';
import { Script } from './Script';
import { Shop } from './Shop';
import { Simulation } from './Simulation';
import { type Match, STATE_FORMAT, type State, type Team } from './State';
import { Calendar } from './season/Calendar';
import { Draw } from './season/Draw';
import { GoldenBoot } from './season/GoldenBoot';
import { Seasons } from './season/Seasons';
import { Trophies } from './season/Trophies';
import { Teams } from './Teams';
import { Timetable } from './Timetable';
import type { Timing } from './Timing';
import { Transfers } from './Transfers';
import { Tutorial } from './tutorial/Tutorial';
import { Wallets } from './Wallets';

/** What may be changed while the world runs. */
export interface WorldOptions {
  /** Where a new account finds itself: in a simulated team of its country, at its head, in none, or in the tutorial. */
  seating: 'member' | 'captain' | 'none' | 'tutorial';
  guestsAllowed: boolean;
  minRequiredVersion: string;
  /** What the geolocation service says, and the country of a player who names none. */
  country: string;
  /** Under which the clients encipher the result of a shoot-out. */
  penaltyPassphrase: string;
  /** Whether the simulated players do anything. Without them a test hears only of its own moves. */
  lively: boolean;
  /** These reach a player unasked, so a test gets them only if it wants them. */
  dailyBonus: boolean;
  startBonus: boolean;
  /** Sales and personal offers. */
  promotions: boolean;
  /** Whether simulated players shoot at people's goals, which wears out their shields. */
  attacks: boolean;
}

interface WorldSetup {
  options: WorldOptions;
  clock: () => number;
  random: Random;
  timing: Timing;
  pushes: Pushes;
  log: (line: string) => void;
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
  readonly calendar = new Calendar(this);
  readonly chat = new Chat(this);
  readonly dailyBonuses = new DailyBonuses(this);
  readonly draw = new Draw(this);
  readonly duels = new Duels(this);
  readonly founder = new Founder(this);
  readonly gateShots = new GateShots(this);
  readonly goldenBoot = new GoldenBoot(this);
  readonly matchRewards = new MatchRewards(this);
  readonly news = new News(this);
  readonly passes = new Passes(this);
  readonly penaltyGames = new PenaltyGames(this);
  readonly penaltyRooms = new PenaltyRooms(this);
  readonly pitch = new Pitch(this);
  readonly players = new Players(this);
  readonly presents = new Presents(this);
  readonly quickMatches = new QuickMatches(this);
  readonly recruitment = new Recruitment(this);
  readonly referee = new Referee(this);
  readonly seasons = new Seasons(this);
  readonly shop = new Shop(this);
  readonly simulatedPlay = new SimulatedPlay(this);
  readonly spoils = new Spoils(this);
  readonly teams = new Teams(this);
  readonly timetable = new Timetable(this);
  readonly transfers = new Transfers(this);
  readonly trophies = new Trophies(this);
  readonly turns = new Turns(this);
  readonly tutorial = new Tutorial(this);
  readonly wallets = new Wallets(this);
  readonly script = new Script();
  private readonly simulation = new Simulation(this);
  readonly clock: () => number;
  private readonly log: (line: string) => void;
  private readonly reported = new WeakSet<object>();

  constructor({ options, clock, random, timing, pushes, log, saved }: WorldSetup) {
    this.options = options;
    this.clock = clock;
    this.random = random;
    this.timing = timing;
    this.pushes = pushes;
    this.log = log;
    this.now = clock();
    this.state = saved ?? {
      format: STATE_FORMAT,
      time: this.now,
      lastId: 0,
      season: { number: 0, start: this.now, end: this.now, rooms: [] },
      players: new Map(),
      teams: new Map(),
      ...stateDefaults(),
    };
    if (saved) this.accounts.restore();
    else this.founder.foundWorld();
  }

  createId(prefix: string): string {
    return `${prefix}${++this.state.lastId}`;
  }

  /**
   * Plays the world up to the clock's time. Of a long absence only two parts are played step by step: the matches that
   * were on somebody's list, and the last minutes.
   */
  update(): void {
    const { state, timing } = this;
    const target = this.clock();
    const recent = target - timing.catchUp;
    // A clock that was set back must not freeze the world until it has caught up again.
    state.time = Math.min(state.time, target);
    while (state.time + timing.step <= target) {
      state.time += timing.step;
      this.now = state.time;
      this.step(state.time >= recent);
      if (state.time < recent)
        state.time = Math.max(state.time, Math.min(recent, ...this.timetable.running().map(startOf)));
    }
    this.now = target;
  }

  /** Keeps a fault in one record from stopping the rest of the world. Each record is reported once. */
  attempt(record: object, work: () => void): boolean {
    try {
      work();
      return true;
    } catch (error) {
      if (!this.reported.has(record)) this.log(`A record of the world is broken: ${describeError(error)}`);
      this.reported.add(record);
      return false;
    }
  }

  private step(isRecent: boolean): void {
    for (const match of this.timetable.all()) {
      if (this.attempt(match, () => this.stepMatch(match))) continue;
      // Without its match, a fixture is played unseen.
      this.state.matches.delete(match.id);
      this.calendar.review();
    }
    this.calendar.step();
    this.attempt(this.state.season, () => this.seasons.step(isRecent));
    for (const team of this.state.teams.values()) this.attempt(team, () => this.stepApplications(team));
    // Only now: an application may have taken the last person out of a team.
    const watched = isRecent ? this.teams.watched() : [];
    for (const team of watched) this.attempt(team, () => this.stepTeam(team));
    if (watched.length > 0) this.attempt(this.quickMatches, () => this.quickMatches.plan());
  }

  private stepMatch(match: Match): void {
    this.referee.closeDue(match);
    if (this.now >= startOf(match) && !match.finished && this.options.lively) this.simulation.play(match);
    this.timetable.forgetIfStale(match);
  }

  private stepApplications(team: Team): void {
    if (team.applications.length === 0) return;
    if (this.options.lively) this.recruitment.answerApplications(team);
    this.applications.closeDue(team);
  }

  private stepTeam(team: Team): void {
    this.timetable.plan(team);
    if (this.options.lively) this.simulation.live(team);
  }
}
