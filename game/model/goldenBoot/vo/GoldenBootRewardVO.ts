import type { GoldenBootRewardType } from '#game/constants/goldenBoot/GoldenBootRewardType';
import type { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface GoldenBootRewardVO {
  type: GoldenBootRewardType;
  claimed: boolean;
  goodsReward: GoodsRewardVO | null;
  skin?: GoldenSkinItem;
  /** For an extra shield: the extra shields held after the claim. */
  count?: number;
}
