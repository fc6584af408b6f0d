import type { GoodsBonusVO } from '#game/model/score/vo/GoodsBonusVO';
import type { QuickMatchRewardMultiplierVO } from './QuickMatchRewardMultiplierVO';
import type { QuickMatchRewardSetVO } from './QuickMatchRewardSetVO';
import type { QuickMatchVO } from './QuickMatchVO';

export interface QuickMatchGeneralResponseVO {
  currentMatch: QuickMatchVO | null;
  finishedMatches: QuickMatchVO[];
  rewardBonus: GoodsBonusVO[];
  rewardSetConfig: QuickMatchRewardSetVO[];
  /** The points that a player needs for a place and a reward. */
  goalsQualificationBorder: number;
  rewardMultiplier: QuickMatchRewardMultiplierVO[];
}
