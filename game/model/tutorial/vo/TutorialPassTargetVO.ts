/*
 * One possible outcome of a pass stage; PassTutorialAction reads missing flags as false and a null
 * reward as an empty list.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface TutorialPassTargetVO {
  reward: GoodsRewardVO[] | null;
  gateShot?: boolean;
  fail?: boolean;
}
