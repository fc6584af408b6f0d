/*
 * Adds the granted rewards to the fields of the base player response.
 */
import type { BasePlayerResponseVO } from '#game/model/player/vo/BasePlayerResponseVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface LevelUpResponseVO extends BasePlayerResponseVO {
  rewards: GoodsRewardVO[];
}
