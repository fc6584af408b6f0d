/*
 * The season's times, the player's trophies and goals, and the prizes of the competitions are
 * gathered into one answer, and trophies are marked seen or claimed.
 */
import type { SeasonJson, TrophyJson } from '#game/model/network/wire/season';
import { get, post, Service } from '../http/Route';
import type { Trophy } from '../world/State';
import { COMPETITIONS, prizesOf } from '../world/season/competitions';

export const seasonRoutes = [
  get(Service.GAME, '/season/info', ({ world, me }): SeasonJson => {
    const { number, start, end } = world.state.season;
    // With start 100, end 1000 and now 400, the duration is 900 and the time left 600. Past the
    // end, the time left stays at 0 and does not turn negative.
    return {
      seasonNumber: number,
      startTime: start,
      seasonDuration: end - start,
      timeLeft: Math.max(0, end - world.now),
      trophies: me.account.trophies.map(trophyAnswer),
      transferWindows: world.transfers.windows().map((timeRange) => ({ timeRange })),
      seasonGoals: me.account.seasonGoals,
      rewardConfig: COMPETITIONS.map((matchType) => ({ matchType, rewards: prizesOf(matchType) })),
    };
  }),

  post(Service.GAME, '/season/markTrophiesSeen', ({ world, me }) => world.trophies.markSeen(me)),

  post(Service.GAME, '/season/claimReward', ({ world, me, body }) =>
    world.trophies.claim(me, body.integer('season'), body.integer('type')),
  ),
];

/**
 * The team fields come from the trophy's own team, not from the player's present one. The client's
 * "new" is the reverse of the stored "seen".
 */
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
