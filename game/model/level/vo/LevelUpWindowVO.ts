/*
 * Pairs a level with a list of rewards that readers may not alter.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface LevelUpWindowVO {
  rewards: readonly GoodsRewardVO[];
  level: number;
}
