import type { GoodsType } from '#game/constants/score/GoodsType';

/** One line of the window. The bonuses are fractions: 0.15 is 15 %. */
export interface SlotBonusInfoWindowBonusVO {
  type: GoodsType;
  initialValue: number;
  levelBonus: number;
  liveBonus: number;
  multiplierBonus: number;
  multiplier: number;
}
