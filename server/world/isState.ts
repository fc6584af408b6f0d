/*
 * Decides whether a value that was read can serve as the world's state. The format is compared
 * first, then the clock and season, then each table row by row, with players and matches also
 * checked against the teams. A check may simply reach into nested records, because the error from
 * a missing one counts as a failed check. Fields that an older world lacks fail too, unless
 * fillInDefaults has supplied them before.
 */
import { isQuickMatch } from './matches';
import {
  type Match,
  type PenaltyRoom,
  type Player,
  type Room,
  SIDES,
  STATE_FORMAT,
  type State,
  type Team,
} from './State';

/** Whether the world can run on what was read from a file: its records are whole, and name only teams that exist. */
export function isState(value: unknown): value is State {
  const state = value as State;
  try {
    return (
      state.format === STATE_FORMAT &&
      areNumbers(state.time, state.lastId, state.season.start, state.season.end) &&
      state.season.rooms.every(isRoom) &&
      state.teams.size > 0 &&
      state.players.size > 0 &&
      isTable(state.teams, isTeam) &&
      isTable(state.players, (player) => isPlayer(player, state)) &&
      isTable(state.matches, (match) => isMatch(match, state)) &&
      [state.orders, state.replies].every((map) => map instanceof Map) &&
      state.penaltyRooms.every(isPenaltyRoom)
    );
  } catch {
    // A record is missing altogether.
    return false;
  }
}

/**
 * Number.isFinite converts nothing, so the text "5" fails just like NaN, infinity or a missing
 * value.
 */
const areNumbers = (...values: unknown[]) => values.every(Number.isFinite);
const areLists = (...values: unknown[]) => values.every(Array.isArray);
const areRecords = (records: unknown[]) => records.every((each) => each instanceof Object);

/**
 * An empty table passes, which is why isState asks for the size of teams and players separately.
 */
function isTable<Row extends { id: string }>(table: Map<string, Row>, isRow: (row: Row) => boolean): boolean {
  return table instanceof Map && [...table].every(([id, row]) => row.id === id && isRow(row));
}

function isTeam({ memberIds, applications, lockedOut, chat, emblem }: Team): boolean {
  return areLists(memberIds, emblem.colors) && areRecords([...applications, ...lockedOut, ...chat]);
}

function isRoom({ teamIds, rounds }: Room): boolean {
  // A round may lack its end, and its start then stands in, but an end of null fails.
  return (
    areLists(teamIds) &&
    rounds.every(({ start, end = start, fixtures }) => areNumbers(start, end) && areLists(fixtures))
  );
}

function isPenaltyRoom({ startTs, finishTs, rivals, entrants }: PenaltyRoom): boolean {
  return areNumbers(startTs, finishTs) && areRecords([...rivals, ...entrants]);
}

function isPlayer({ teamId, account }: Player, { teams }: State): boolean {
  // Having no team is fine, while naming one that is gone is not.
  if (teamId !== undefined && !teams.has(teamId)) return false;
  if (account === undefined) return true;
  const { credentials, sessions, customTokens, news, trophies, seasonGoals, refillStart, goods, skills, pass } =
    account;
  const { minigamesMet, freeTransfersUsed, recentJoins } = account;
  // Every trophy must also carry its team as a record, not just an id.
  return (
    areLists(sessions, customTokens, minigamesMet, freeTransfersUsed, recentJoins) &&
    areLists(pass.skins, pass.claimed.free, pass.claimed.premium) &&
    areRecords([...credentials, ...news, ...trophies, ...trophies.map(({ team }) => team), ...seasonGoals]) &&
    areRecords([goods, skills]) &&
    areNumbers(refillStart)
  );
}

function isMatch(match: Match, { teams }: State): boolean {
  const { segments, teamIds, rewardsDue } = match;
  const squads = segments.flatMap((segment) => SIDES.map((side) => segment[side]));
  // At least one segment is required since startOf and endOf read the first and last without
  // asking. Quick matches are exempt from the team check.
  return (
    areLists(rewardsDue) &&
    segments.length > 0 &&
    segments.every(({ timeRange: [start, end] }) => areNumbers(start, end)) &&
    squads.every(({ participants, goals, goalPoints }) => areLists(participants, goals) && goalPoints.max > 0) &&
    (isQuickMatch(match) || SIDES.every((side) => teams.has(teamIds[side])))
  );
}
