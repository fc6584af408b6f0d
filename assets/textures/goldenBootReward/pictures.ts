/*
 * Draws the rewards of the golden boot track. The goods in REWARDS appear twice, as a plain icon
 * with one piece and as a premium picture with three pieces before a glow; the level-up and the
 * shield exist as premium pictures alone.
 */
import { GOODS, several } from '#assets/drawing/motifs/goods';
import { cutStar, glow, rays, sparkles } from '#assets/drawing/motifs/ornaments';
import { GOLD, GREEN, lit } from '#assets/drawing/motifs/tones';
import { oval } from '#assets/drawing/outlines';
import type { Pictures } from '#assets/drawing/Picture';
import { at, bare, embossed, fill, icon, line, plump, shadowed } from '#assets/drawing/paint';
import { GoodsType } from '#game/constants/score/GoodsType';

const SIZE = 176;
const REWARDS = [GoodsType.EXPERIENCE, GoodsType.GOLD, GoodsType.STAMINA, GoodsType.DISTANCE];

/**
 * Later layers cover earlier ones, so glow and rays come first, and the motif is shrunk to 0.84 to
 * let them show around it.
 */
const premium = (...motifs: string[]) =>
  bare(
    SIZE,
    glow(GOLD.base),
    rays(GOLD.light),
    at({ scale: 0.84 }, shadowed(4, ...motifs)),
    sparkles([-62, -66, 0.16], [70, -44, 0.12]),
  );

const levelUp =
  embossed(7, plump('M0 -92L78 -8H40V84H-40V-8H-78Z', 7, lit(GREEN))) +
  at({ y: 8, scale: 0.46 }, shadowed(6, cutStar(GOLD)));

/**
 * The small disc that marks the shield as an addition; the stroke goes on last, over the green.
 */
const plus = shadowed(3, embossed(4, fill(oval(36), lit(GREEN)))) + line('M-18 0H18M0 -18V18', 11, '#ffffff');

/** Numbered as `GoldenBootRewardType`, and goods further as `GoodsType`. */
export default {
  ...Object.fromEntries(
    REWARDS.flatMap((goods) => [
      [`FreeReward_1_${goods}`, icon(SIZE, several(goods, 1))],
      [`PremiumReward_1_${goods}`, premium(several(goods, 3))],
    ]),
  ),
  PremiumReward_2: premium(levelUp),
  PremiumReward_3: premium(GOODS[GoodsType.SHIELD], at({ x: 62, y: 52 }, plus)),
} satisfies Pictures;
