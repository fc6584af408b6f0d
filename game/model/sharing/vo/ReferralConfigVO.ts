import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface ReferralConfigVO {
  link: string;
  /** Placeholders in `link`, of which the first stands for the player's referral key. */
  linkKeys: string[];
  reward: GoodsRewardVO | null;
}
