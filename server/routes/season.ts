import type { SeasonJson, TrophyJson } from '#game/model/network/wire/season';
import { get, post, Service } from '../http/Route';
import type { Trophy } from '../world/State';
import { COMPETITIONS, prizesOf, SEASON_DAYS } from '../world/season/competitions';

/** In days of the season. */
const TRANSFER_WINDOWS = [
  [0, 2],
  [4, 5],
];

export const seasonRoutes = [
  get(Service.GAME, '/season/info', ({ world, me }): SeasonJson => {
    const { number, start, end } = world.state.season;
    const day = (count: number) => start + Math.round((count * (end - start)) / SEASON_DAYS);
    return {
      seasonNumber: number,
      startTime: start,
      seasonDuration: end - start,
      timeLeft: Math.max(0, end - world.now),
      trophies: me.account.trophies.map(trophyAnswer),
      transferWindows: TRANSFER_WINDOWS.map(([from, to]) => ({ timeRange: [day(from), day(to)] })),
      seasonGoals: me.account.seasonGoals,
      rewardConfig: COMPETITIONS.map((matchType) => ({ matchType, rewards: prizesOf(matchType) })),
    };
  }),

  post(Service.GAME, '/season/markTrophiesSeen', ({ world, me }) => world.trophies.markSeen(me)),

  post(Service.GAME, '/season/claimReward', ({ world, me, body }) =>
    world.trophies.claim(me, body.integer('season'), body.integer('type')),
  ),
];

function trophyAnswer({ season, competition, place, team, reward, seen, entered }: Trophy): TrophyJson {
  return {
    season,
    roomType: competition,
    place,
    new: !seen,
    teamId: team.id,
    teamName: team.name,
    leagueId: team.league,
    region: team.region,
    teamAvatar: team.emblem,
    reward,
    availableMatches: entered,
  };
}
