/*
 * The part of a reward that its button shows: the type, with optional goods, amount or skin.
 */
import type { GoldenBootRewardType } from '#game/constants/goldenBoot/GoldenBootRewardType';
import type { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import type { GoodsType } from '#game/constants/score/GoodsType';

export interface GoldenBootRewardViewVO {
  type: GoldenBootRewardType;
  goods?: GoodsType;
  value?: number;
  skin?: GoldenSkinItem;
}
