/*
 * Adds an optional country to the general standing of a player.
 */
import type { PlayerStandingVO } from '#game/model/leaderboard/vo/PlayerStandingVO';

export interface PenaltyLeaderboardStandingVO extends PlayerStandingVO {
  country?: string;
}
