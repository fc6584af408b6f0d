/*
 * Ties a match type to its trophy rewards, which may be null.
 */
import type { MatchType } from '#game/constants/contest/MatchType';
import type { SeasonTrophyRewardConfigVO } from './SeasonTrophyRewardConfigVO';

export interface SeasonMatchRewardConfigVO {
  matchType: MatchType;
  rewards: SeasonTrophyRewardConfigVO[] | null;
}
