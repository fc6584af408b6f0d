/*
 * Carries the duel's rewards to its view; an empty list means none.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface DuelViewResultVO {
  rewards: readonly GoodsRewardVO[];
}
