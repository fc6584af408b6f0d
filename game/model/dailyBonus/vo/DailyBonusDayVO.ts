/*
 * `DailyBonusProxy` changes a day in place: collecting it sets `collected` and clears `available`.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface DailyBonusDayVO {
  /** One entry per target. */
  reward: (GoodsRewardVO | null)[] | null;
  collected: boolean;
  available: boolean;
  timestamp: number;
}
