import { GoodsType } from '#game/constants/score/GoodsType';
import { oval } from '../outlines';
import { at, emojiMotif, fill, type Spot, scattered, shadowed } from '../paint';
import { ball } from './ball';
import { boot, goldenBoot } from './boot';
import { glove } from './glove';
import { goalPoints } from './goalPoints';

/** How each kind of goods looks, wherever it is shown. */
export const GOODS: Record<GoodsType, string> = {
  [GoodsType.EXPERIENCE]: emojiMotif('glowing-star'),
  // The rim sets a coin off from a gold button.
  [GoodsType.GOLD]: fill(oval(99), '#b5650a') + at({ scale: 0.98 }, emojiMotif('coin')),
  [GoodsType.STAMINA]: emojiMotif('high-voltage'),
  [GoodsType.GOALS]: emojiMotif('goal-net'),
  [GoodsType.DISTANCE]: boot(),
  [GoodsType.SHIELD]: glove(),
  [GoodsType.TACKLE_TOKEN]: emojiMotif('collision'),
  [GoodsType.GOAL_POINTS]: goalPoints(ball()),
  [GoodsType.GOLDEN_BOOT]: goldenBoot(),
  [GoodsType.SKILL_POINT]: emojiMotif('flexed-biceps'),
  [GoodsType.PENALTY_POINT]: emojiMotif('bullseye'),
};

const GROUPS: Spot[][] = [
  [[0, 0, 0.8]],
  [
    [-34, -30, 0.64, -8],
    [32, 28, 0.68, 6],
  ],
  [
    [0, -42, 0.6],
    [-46, 36, 0.56, -8],
    [46, 40, 0.56, 8],
  ],
];

/** Bolts are too slim to be piled up. */
const ROWS: Spot[][] = [
  [[0, 0, 0.86]],
  [
    [-32, -6, 0.8],
    [32, 6, 0.86],
  ],
  [
    [-58, -2, 0.68],
    [58, 2, 0.68],
    [0, 0, 0.98],
  ],
];

/** One to three of a kind. */
export function several(goods: GoodsType, count: number): string {
  // The sparks of several glowing stars would run into each other.
  const motif = goods === GoodsType.EXPERIENCE && count > 1 ? emojiMotif('star') : GOODS[goods];
  return scattered(shadowed(5, motif), ...(goods === GoodsType.STAMINA ? ROWS : GROUPS)[count - 1]);
}
