import { giftedShot } from '#assets/drawing/motifs/giftedShot';
import { several } from '#assets/drawing/motifs/goods';
import { perMultiplier } from '#assets/drawing/motifs/multipliers';
import type { Pictures } from '#assets/drawing/Picture';
import { bare, icon } from '#assets/drawing/paint';
import { GoodsType } from '#game/constants/score/GoodsType';

const SIZE = 224;
const GIFTS = [GoodsType.EXPERIENCE, GoodsType.STAMINA, GoodsType.DISTANCE];

/** Presents as the player chooses among them: a small, a middling and a big one of each kind of goods. */
export default {
  ...Object.fromEntries(
    GIFTS.flatMap((goods) => [1, 2, 3].map((count) => [`Icon_${goods}_${count}`, icon(SIZE, several(goods, count))])),
  ),
  ...perMultiplier('Action_2_x', (tones, heat) => bare(SIZE, giftedShot(tones, heat))),
} satisfies Pictures;
