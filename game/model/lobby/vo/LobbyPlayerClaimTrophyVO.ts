/*
 * Identifies the trophy to claim by its season and its competition.
 */
import type { MatchType } from '#game/constants/contest/MatchType';

export interface LobbyPlayerClaimTrophyVO {
  season: number;
  type: MatchType;
}
