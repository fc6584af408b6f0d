import type { GoodsType } from '#game/constants/score/GoodsType';

/** One counter of the score bar. */
export interface ScoreCounterVO {
  type: GoodsType;
  fullValue: number;
  /** Missing when the counter has no maximum. */
  maxValue?: number;
  currentLevelValue?: number;
  level?: number;
  maxReached?: boolean;
}
