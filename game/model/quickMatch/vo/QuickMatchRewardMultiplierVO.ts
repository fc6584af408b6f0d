import type { ContestResultType } from '#game/constants/contest/ContestResultType';

/** The factor that a result puts on the reward. */
export interface QuickMatchRewardMultiplierVO {
  result: ContestResultType;
  value: number;
}
