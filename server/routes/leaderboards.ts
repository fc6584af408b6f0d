import type { GlobalLeaderboardJson, GlobalStandingJson } from '#game/model/network/wire/leaderboard';
import { get, post, Service } from '../http/Route';
import { levelOf } from '../world/rules';
import type { Team } from '../world/State';
import type { World } from '../world/World';

const PINNED = 3;
const WINDOW = 20;

export const leaderboardRoutes = [
  // The first page is the top three and a window of ranks around the player's own team.
  get(Service.GAME, '/leaderboard/globalTeamRanking', ({ world, me }) => {
    const ranking = world.leagues.globalRanking();
    const ownRank = ranking.findIndex(({ id }) => id === me.teamId) + 1;
    const from = Math.max(PINNED + 1, Math.min(ownRank - WINDOW / 2, ranking.length - WINDOW + 1));
    return page(world, ranking, (rank) => rank <= PINNED || (rank >= from && rank < from + WINDOW));
  }),

  post(Service.GAME, '/leaderboard/globalTeamRange', ({ world, body }) => {
    const [from, to] = body.range('range');
    return page(world, world.leagues.globalRanking(), (rank) => rank >= from && rank <= to);
  }),
];

function page(world: World, ranking: Team[], isWanted: (rank: number) => boolean): GlobalLeaderboardJson {
  return {
    size: ranking.length,
    standings: ranking.flatMap((team, index) => (isWanted(index + 1) ? standing(world, team, index + 1) : [])),
  };
}

function standing(world: World, team: Team, rank: number): GlobalStandingJson {
  return {
    teamId: team.id,
    name: team.name,
    avatar: team.emblem,
    standing: rank,
    win: team.wins,
    level: world.teams.members(team).reduce((sum, member) => sum + levelOf(member), 0),
    leagueId: team.league,
  };
}
