import { GoodsType } from '#game/constants/score/GoodsType';
import { giftedShot } from '#tools/art/motifs/giftedShot';
import { several } from '#tools/art/motifs/goods';
import { perMultiplier } from '#tools/art/motifs/multipliers';
import type { Pictures } from '#tools/art/Picture';
import { bare, icon } from '#tools/art/paint';

const SIZE = 224;
const GIFTS = [GoodsType.EXPERIENCE, GoodsType.STAMINA, GoodsType.DISTANCE];

/** Presents as the player chooses among them: a small, a middling and a big one of each kind of goods. */
export default {
  ...Object.fromEntries(
    GIFTS.flatMap((goods) => [1, 2, 3].map((count) => [`Icon_${goods}_${count}`, icon(SIZE, several(goods, count))])),
  ),
  ...perMultiplier('Action_2_x', (tones, heat) => bare(SIZE, giftedShot(tones, heat))),
} satisfies Pictures;
