/*
 * What one pass option holds: two outcome flags, and goods or null.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface PassMinigameOptionVO {
  fail: boolean;
  gateShot: boolean;
  reward: GoodsRewardVO[] | null;
}
