/*
 * Team tables come in two sorts: the room where the caller's team plays a competition, and the
 * global ranking of teams. The room is looked up through the draw, while the global routes page
 * through one ranking with a shared line builder.
 */
import { MatchType } from '#game/constants/contest/MatchType';
import type {
  GlobalLeaderboardJson,
  GlobalStandingJson,
  LeaderboardRoomJson,
} from '#game/model/network/wire/leaderboard';
import { tableAnswer } from '../answers/competitions';
import { firstPage, rangePage } from '../answers/rankings';
import { teamStandingAnswer } from '../answers/team';
import { type Call, get, lookUp, Service } from '../http/Route';
import type { Team } from '../world/State';
import type { Championship } from '../world/season/competitions';
import type { World } from '../world/World';

export const leaderboardRoutes = [
  get(Service.GAME, '/leaderboard/teamGlobal', (call) => ownTable(call, MatchType.LEAGUE)),

  get(Service.GAME, '/leaderboard/teamNational', (call) => ownTable(call, MatchType.NATIONAL_CHAMPIONSHIP)),

  get(Service.GAME, '/leaderboard/globalTeamRanking', ({ world, me }): GlobalLeaderboardJson => {
    const [ranking, team] = [world.seasons.globalRanking(), world.teams.of(me)];
    // Ranks count from 1, so a team at index 0 gets rank 1. Without a team, myRank is undefined.
    // It stands after the spread, so it wins over a field of that name from the page.
    return { ...firstPage(ranking, team, lineIn(world)), myRank: team && ranking.indexOf(team) + 1 };
  }),

  lookUp(
    Service.GAME,
    '/leaderboard/globalTeamRange',
    ({ world, body }): GlobalLeaderboardJson =>
      rangePage(world.seasons.globalRanking(), body.range('range'), lineIn(world)),
  ),
];

/**
 * A caller without a place in the competition gets an empty table, not a refusal.
 */
function ownTable({ world, me }: Call, competition: Championship): LeaderboardRoomJson {
  const room = world.draw.placeOf(me, competition);
  return room ? tableAnswer(world, room) : { standings: [], schedule: [] };
}

function lineIn(world: World) {
  return (team: Team, rank: number): GlobalStandingJson => ({
    ...teamStandingAnswer(world, team, rank),
    leagueId: team.league,
  });
}
