const SECOND = 1000;
const MINUTE = 60 * SECOND;
export const DAY = 24 * 60 * MINUTE;

const DURATIONS = {
  /** The world moves in steps; all chances of the simulation are per step. */
  step: SECOND,
  /** How far back the world is played in full after it has stood still. */
  catchUp: 10 * MINUTE,
  /** How long a team counts as watched after a member's last request. */
  attention: 5 * MINUTE,
  kickOff: 15 * SECOND,
  half: 4 * MINUTE,
  halfTime: 10 * SECOND,
  extraTime: 45 * SECOND,
  /** Before and after extra time. */
  breather: 5 * SECOND,
  /** A fixture that starts so soon after a gap fills it. */
  longestWait: MINUTE,
  /** How long the details of a finished match are kept. */
  matchMemory: 20 * MINUTE,
  quickMatchNotice: 3 * MINUTE,
  quickMatch: 5 * MINUTE,
  /** From the end of one to the announcement of the next. */
  quickMatchPause: 2 * MINUTE,
  penaltyRoomOpen: 50 * MINUTE,
  /** From the end of one to the start of the next, which is announced meanwhile. */
  penaltyRoomPause: 5 * MINUTE,
  energyRefill: 100 * SECOND,
  application: 15 * MINUTE,
  /** How long a simulated captain thinks about an application. */
  deliberation: 5 * SECOND,
  /** From an acceptance to the applicant's move; the captain can take it back meanwhile. */
  approval: 15 * SECOND,
  /** How long a team stays shut to a member that it has kicked. */
  lockOut: DAY,
  /** The span over which a player's changes of team are counted. */
  joinLimit: 10 * MINUTE,
  day: DAY,
  season: 7 * DAY,
};

export type Timing = typeof DURATIONS;

/**
 * A faster world has shorter durations, not a faster clock: the client compares our times with its own clock,
 * so they must stay true.
 */
export function createTiming(speed: number): Timing {
  const entries = Object.entries(DURATIONS).map(([name, ms]) => [name, Math.max(1, Math.round(ms / speed))]);
  return Object.fromEntries(entries) as Timing;
}
