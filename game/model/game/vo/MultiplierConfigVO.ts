import type { GoodsBonusVO } from '#game/model/score/vo/GoodsBonusVO';

/** One row of the multiplier ladder. */
export interface MultiplierConfigVO {
  /** Also the energy that one turn costs. */
  multiplier: number;
  levelRequired: number;
  staminaRequired: number;
  goodsBonus: GoodsBonusVO[];
}
