/*
 * Golden boot progress, milestone claims and the ranking are answered here from the world's state.
 * Both leaderboard routes take the same ranking and turn its players into lines through one shared
 * function; the first page also gets the caller, while the range route gets only the range from
 * the body.
 */
import type {
  GoldenBootLeaderboardJson,
  GoldenBootSeasonJson,
  GoldenBootStandingJson,
} from '#game/model/network/wire/goldenBoot';
import { pictureAddress } from '../answers/player';
import { firstPage, rangePage } from '../answers/rankings';
import { get, lookUp, post, Service } from '../http/Route';
import { PASS_REFILL_BONUS } from '../world/rules';
import type { Player } from '../world/State';
import type { World } from '../world/World';

export const goldenBootRoutes = [
  get(
    Service.GAME,
    '/goldenBoot/get',
    ({ world, me }): GoldenBootSeasonJson => ({
      passActive: world.goldenBoot.hasPass(me),
      seasonId: world.state.season.number,
      refillBonus: PASS_REFILL_BONUS,
      version: '1',
      steps: world.goldenBoot.steps(me),
    }),
  ),

  post(Service.GAME, '/goldenBoot/claim', ({ world, me, body }) =>
    world.goldenBoot.claim(me, body.integer('milestone'), body.flag('isPremium')),
  ),

  get(
    Service.GAME,
    '/goldenBoot/leaderboard',
    ({ world, me, origin }): GoldenBootLeaderboardJson =>
      firstPage<Player, GoldenBootStandingJson>(world.goldenBoot.ranking(), me, lineIn(world, origin)),
  ),

  lookUp(
    Service.GAME,
    '/goldenBoot/leaderboardRange',
    ({ world, body, origin }): GoldenBootLeaderboardJson =>
      rangePage(world.goldenBoot.ranking(), body.range('range'), lineIn(world, origin)),
  ),
];

/**
 * Fixes the world and origin once and returns the function that the paging helpers take to build a
 * line from a player and a rank.
 */
function lineIn({ teams }: World, origin: string) {
  return (player: Player, rank: number): GoldenBootStandingJson => {
    // A player may have no team; the three team fields are then undefined and the rest of the line
    // still stands.
    const team = teams.of(player);
    return {
      userId: player.id,
      nickname: player.name,
      avatar: pictureAddress(player, origin),
      premiumUntil: player.premiumUntil,
      score: player.boots,
      standing: rank,
      teamId: team?.id,
      teamName: team?.name,
      teamAvatar: team?.emblem,
    };
  };
}
