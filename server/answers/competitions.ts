/*
 * Turns a competition's room into what the client shows: a table with its schedule, or a bracket
 * with its final places. Both ways lead through the same conversion of rounds and fixtures, so
 * that a match has the same form in either. A fixture combines up to three sources: the planned
 * round, the match that is running for it, and the result once it is recorded.
 */
import { MatchType } from '#game/constants/contest/MatchType';
import { CupMatchFinalType } from '#game/constants/cup/CupMatchFinalType';
import { LeagueLeaderboardTeamState } from '#game/constants/leaderboard/LeagueLeaderboardTeamState';
import type { CupJson, ScheduleMatchJson, ScheduleRoundJson } from '#game/model/network/wire/cup';
import type { LeaderboardRoomJson, RoomStandingJson } from '#game/model/network/wire/leaderboard';
import { endOf, goalsOf, resultOf, startOf } from '../world/matches';
import { type Fixture, type Room, type Round, SIDES } from '../world/State';
import { isChampionship, SEASON_DAYS } from '../world/season/competitions';
import { placesOf, qualifiers, tableOf } from '../world/season/rooms';
import { movementAt } from '../world/season/Seasons';
import { DAY } from '../world/Timing';
import type { World } from '../world/World';
import { teamAnswer, teamGeneralAnswer, teamStandingAnswer } from './team';

const { NONE, GOING_UP } = LeagueLeaderboardTeamState;

const FINALS = [CupMatchFinalType.FIRST_PLACE, CupMatchFinalType.THIRD_PACE];
/** Of a day on which somebody played for hours, only the last rounds are listed. */
const ROUNDS_PER_DAY = 16;

export function tableAnswer(world: World, room: Room): LeaderboardRoomJson {
  const schedule = isChampionship(room.competition)
    ? days(world, room)
    : room.rounds.map((round) => roundAnswer(world, round));
  return { name: room.name, standings: standings(world, room), schedule };
}

export function bracketAnswer(world: World, room: Room): CupJson {
  const rounds = room.rounds.map((round) => roundAnswer(world, round));
  // Goes by the order of the last round's fixtures: the first is the final, the second the match
  // for third place. The room must have at least one round. Only the fresh answer is changed, not
  // the room.
  for (const [index, match] of rounds[rounds.length - 1].matches.entries()) match.type = FINALS[index];
  const standing = placesOf(room).map((teamId, index) => {
    const team = world.teams.find(teamId);
    // A place whose team is not found keeps its line, without a team.
    return { place: index + 1, team: team && teamAnswer(world, team) };
  });
  return { rounds, standing };
}

function standings(world: World, room: Room): RoomStandingJson[] {
  // Who goes through is worked out over all table rooms of the competition, not this one alone. A
  // championship has nobody to send on, so its lines outside the league stay at `NONE`.
  const through = isChampionship(room.competition) ? [] : qualifiers(world.calendar.rooms(room.competition, 'table'));
  return tableOf(room).flatMap(({ teamId, win, draw, loss, points }, index) => {
    const team = world.teams.find(teamId);
    // A team that is not found loses its line, but the index still counts it: without the second
    // team, the places read 1, 3, 4.
    if (!team) return [];
    const inGroup = through.includes(teamId) ? GOING_UP : NONE;
    const state = room.competition === MatchType.LEAGUE ? movementAt(room, index + 1) : inGroup;
    return { ...teamStandingAnswer(world, team, index + 1), win, draw, loss, points, played: win + draw + loss, state };
  });
}

/**
 * The client shows a championship by days, and looks for the one that is today where it stands. So they are dated
 * from now, and the season's current day is today in every time zone and at every speed.
 */
function days(world: World, { rounds }: Room): ScheduleRoundJson[] {
  const { calendar, now } = world;
  // With today as day 4, day 6 gets now plus two days. A day without rounds stays in the list,
  // with no matches. The sort has to precede the cut, which keeps the latest rounds.
  return Array.from({ length: SEASON_DAYS }, (_, day) => ({
    timestamp: now + (day - calendar.dayOf(now)) * DAY,
    matches: rounds
      .filter(({ start }) => calendar.dayOf(start) === day)
      .sort((a, b) => a.start - b.start)
      .slice(-ROUNDS_PER_DAY)
      .flatMap((round) => roundAnswer(world, round).matches),
  }));
}

function roundAnswer(world: World, round: Round): ScheduleRoundJson {
  return { timestamp: round.start, matches: round.fixtures.map((fixture) => fixtureAnswer(world, round, fixture)) };
}

/** An open fixture has an id only once it can be entered. A result without an id is a win by default. */
function fixtureAnswer(world: World, round: Round, { id, teamIds, goals }: Fixture): ScheduleMatchJson {
  const match = world.state.matches.get(id);
  const [teamL, teamR] = SIDES.map((side) => world.teams.find(teamIds[side])).map(
    (team) => team && teamGeneralAnswer(team),
  );
  const isGame = teamL && teamR && (goals || match);
  // A recorded result goes before the goals of the match, and without either the score is 0:0.
  const [goalL, goalR] = SIDES.map((side) => goals?.[side] ?? (match ? goalsOf(match, side).length : 0));
  // Once there is a result, neither time may lie ahead. A round planned for 1500 but already
  // decided at 1000 is shown as starting and ending at 1000. Without a result, `Infinity` leaves
  // the times as they are.
  const latest = goals ? world.now : Infinity;
  return {
    matchId: isGame ? id : undefined,
    matchStart: Math.min(latest, match ? startOf(match) : round.start),
    matchEnd: Math.min(latest, match ? endOf(match) : world.calendar.endOf(round)),
    teamL,
    teamR,
    goalL,
    goalR,
    result: goals && resultOf(goals, 'L'),
    finished: goals !== undefined,
  };
}
