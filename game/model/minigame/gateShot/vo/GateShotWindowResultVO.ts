import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface GateShotWindowResultVO {
  success: boolean;
  rewards: readonly GoodsRewardVO[];
  /** The targets that were defended. */
  shields: readonly number[];
  /** False when a tap on a tutorial annotation closes the window instead. */
  continueButtonAvailable: boolean;
}
