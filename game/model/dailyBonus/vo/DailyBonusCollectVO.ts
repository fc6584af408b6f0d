import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface DailyBonusCollectVO {
  /** The index of the target that was shot at. */
  selected: number;
  /** What each target hid. */
  rewards: readonly (GoodsRewardVO | null)[];
}
