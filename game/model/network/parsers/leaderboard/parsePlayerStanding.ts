import type { PlayerStandingVO } from '#game/model/leaderboard/vo/PlayerStandingVO';
import type { PlayerStandingJson } from '#game/model/network/wire/leaderboard';
import { pick } from '../reading';

/** The columns that every ranking of players has. */
export function parsePlayerStanding(json: PlayerStandingJson): PlayerStandingVO {
  return pick(json, 'userId', 'nickname', 'avatar', 'premiumUntil', 'score', 'standing');
}
