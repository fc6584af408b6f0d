/*
 * Holds the place, title and match type for a trophy's appearance.
 */
import type { MatchType } from '#game/constants/contest/MatchType';

export interface TrophyAppearFxVO {
  place: number;
  title: string;
  matchType: MatchType;
}
