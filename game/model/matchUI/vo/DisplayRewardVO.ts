import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface DisplayRewardVO {
  reward: GoodsRewardVO[];
  /** Continued once the reward card is shown. */
  scenario: string;
}
