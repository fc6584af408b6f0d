import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface TutorialGateShotVO {
  opponentShields: number;
  reward: GoodsRewardVO[] | null;
  success: boolean;
  /** The player's distance goes back to 0 after the shot. */
  returnToZero?: boolean;
}
