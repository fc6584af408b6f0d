import { GoodsType } from '#game/constants/score/GoodsType';
import { giftedShot } from '#tools/art/motifs/giftedShot';
import { GOODS } from '#tools/art/motifs/goods';
import { perMultiplier } from '#tools/art/motifs/multipliers';
import type { Pictures } from '#tools/art/Picture';
import { bare, icon } from '#tools/art/paint';

export const atlasName = 'PresentIconAtlas';

const SIZE = 112;
const GIFTS = [
  GoodsType.EXPERIENCE,
  GoodsType.GOLD,
  GoodsType.STAMINA,
  GoodsType.DISTANCE,
  GoodsType.SHIELD,
  GoodsType.GOLDEN_BOOT,
];

/** Presents as the news list shows them. */
export default {
  ...Object.fromEntries(GIFTS.map((goods) => [`Icon_${goods}`, icon(SIZE, GOODS[goods])])),
  ...perMultiplier('Action_2_x', (tones, heat) => bare(SIZE, giftedShot(tones, heat))),
} satisfies Pictures;
