import type { GoodsBonusVO } from '#game/model/score/vo/GoodsBonusVO';
import type { QuickMatchRewardMultiplierVO } from './QuickMatchRewardMultiplierVO';
import type { QuickMatchRewardSetVO } from './QuickMatchRewardSetVO';
import type { QuickMatchVO } from './QuickMatchVO';

export interface QuickMatchGeneralResponseVO {
  currentMatch: QuickMatchVO | null;
  finishedMatches: QuickMatchVO[];
  rewardBonus: GoodsBonusVO[];
  rewardSetConfig: QuickMatchRewardSetVO[];
  /** The goals that a team needs for any reward. */
  goalsQualificationBorder: number;
  rewardMultiplier: QuickMatchRewardMultiplierVO[];
}
