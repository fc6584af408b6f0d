/*
 * Gathers the small present icons: one for each kind of goods in `GIFTS`, and a shot for each
 * multiplier.
 */
import { giftedShot } from '#assets/drawing/motifs/giftedShot';
import { GOODS } from '#assets/drawing/motifs/goods';
import { perMultiplier } from '#assets/drawing/motifs/multipliers';
import type { Pictures } from '#assets/drawing/Picture';
import { bare, icon } from '#assets/drawing/paint';
import { GoodsType } from '#game/constants/score/GoodsType';

export const atlasName = 'PresentIconAtlas';

const SIZE = 112;
/**
 * The value of each entry goes into its picture's name, so reordering this list renames nothing,
 * while changing an enum value does.
 */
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
