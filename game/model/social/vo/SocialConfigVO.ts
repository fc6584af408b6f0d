/*
 * Configures the reward for connecting a social platform, if there is one.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface SocialConfigVO {
  socialPlatformConnectionReward?: GoodsRewardVO;
}
