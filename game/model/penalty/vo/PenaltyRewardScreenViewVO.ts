import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

/** What a room has paid at its end. */
export interface PenaltyRewardScreenViewVO {
  myPlace?: number;
  rewards: readonly GoodsRewardVO[];
  qualified: boolean;
}
