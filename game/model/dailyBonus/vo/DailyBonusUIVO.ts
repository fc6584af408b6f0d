import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { DailyBonusDayViewVO } from './DailyBonusDayViewVO';

export interface DailyBonusUIVO {
  days: readonly DailyBonusDayViewVO[];
  /** Of the day being played, by target. */
  rewards: readonly (GoodsRewardVO | null)[];
}
