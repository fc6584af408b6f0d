/*
 * Draws the store's packs of gold and energy. Small motifs such as coins, cans, a sack and a chest
 * are combined into one drawing per pack, from the smallest pack to the largest. `shelf` then
 * gives each a halo and glints according to its position in the list, and `numbered` derives the
 * picture names. In a sum of drawings, whatever comes later lies on top.
 */
import { GOODS, several } from '#assets/drawing/motifs/goods';
import { cutStar, glow, rays, sparkles } from '#assets/drawing/motifs/ornaments';
import {
  BLUE,
  BRONZE,
  GOLD,
  gleaming,
  lit,
  NIGHT,
  ORANGE,
  PURPLE,
  polished,
  RED,
  SILVER,
  type Tones,
} from '#assets/drawing/motifs/tones';
import { oval, slab } from '#assets/drawing/outlines';
import { numbered, type Pictures } from '#assets/drawing/Picture';
import {
  ACROSS,
  at,
  embossed,
  emojiMotif,
  faded,
  fill,
  line,
  mirrored,
  plump,
  SLANTED,
  type Spot,
  scattered,
  scene,
  shadowed,
  times,
} from '#assets/drawing/paint';
import { GoodsType } from '#game/constants/score/GoodsType';

export const atlasName = 'StoreAtlas';

/**
 * Packs place these at many sizes; as the shadow is part of the drawing, it shrinks along with it.
 */
const COIN = shadowed(8, GOODS[GoodsType.GOLD]);
const BOLT = shadowed(5, GOODS[GoodsType.STAMINA]);

/**
 * The side is 11 deep, and `stack` raises each coin by the same 11, so every coin rests on the one
 * below. The top faces are painted last to cover the upper edge of the side.
 */
const lyingCoin =
  fill('M-34 0V11A34 14 0 0 0 34 11V0Z', polished(GOLD), ACROSS) +
  line('M-34 11A34 14 0 0 0 34 11', 1.2, `${GOLD.deep}99`) +
  fill(oval(34, 14), [GOLD.shine, GOLD.light]) +
  fill(oval(25, 9.5), [GOLD.shade, GOLD.base, GOLD.light]);

/** Stands on (x, y). */
const stack = (x: number, y: number, coins: number) =>
  shadowed(
    2,
    times(coins, (i) => at({ x: x + 2 * Math.sin(i * 2.4), y: y - 11 * i }, lyingCoin)),
  );

/** A mound of coins on the line y = 0, with so many in its lowest row. */
const heap = (width: number) =>
  times(4, (back) => {
    // Starts with the top row, so lower rows, which lie further forward, cover it. A width of 5
    // gives rows of 2, 3, 4 and 5 coins.
    const row = 3 - back;
    // Centres the row on x = 0: five coins lie from -64 to 64. The tilt comes from a sine rather
    // than chance, so it looks irregular but is the same every time.
    return times(width - row, (i) =>
      at(
        { x: 32 * (i - (width - row - 1) / 2), y: -17 * row - 4, scale: 0.66, angle: 28 * Math.sin(i * 2.1 + row * 4) },
        lyingCoin,
      ),
    );
  });

/**
 * Neck and body overlap by 4, and the golden band, centred on y = -52, hides where they meet.
 */
const sack =
  embossed(5, fill('M-22 -50L-42 -88Q-24 -98 -12 -86Q0 -102 14 -86Q28 -98 42 -88L22 -50Z', lit(RED))) +
  embossed(9, fill('M-22 -54H22Q86 0 82 50Q80 90 0 90Q-80 90 -82 50Q-86 0 -22 -54Z', lit(RED))) +
  shadowed(2, embossed(3, fill(slab(60, 14, 7, 0, -52), lit(GOLD)))) +
  at({ y: 26, scale: 0.4 }, COIN);

/** Open, with its content rising from the line y = 0. */
function chest(wood: Tones, metal: Tones, content: string, sign: string): string {
  // Serves twice, filled as the dark inside of the lid and stroked as its metal rim.
  const lid = 'M-84 4L-92 -62Q-90 -92 -56 -92H56Q90 -92 92 -62L84 4Z';
  const fitting = (d: string) => shadowed(1.5, embossed(3, fill(d, gleaming(metal), SLANTED)));
  // The content goes between lid and front, so that the front, which begins at y = 4, hides its
  // lower part. The metal bar from -2 to 18 then covers the edge between them.
  return (
    fill(lid, [wood.deep, wood.shade]) +
    embossed(3, line(lid, 12, lit(metal))) +
    at({ y: -24 }, glow(GOLD.light, 76)) +
    content +
    embossed(5, fill(slab(176, 82, 10, 0, 45), [wood.base, wood.shade])) +
    line('M-84 40H84M-84 62H84', 2.5, `${wood.deep}88`) +
    mirrored(fitting(slab(22, 84, 6, 78, 46))) +
    fitting(slab(194, 20, 8, 0, 8)) +
    fitting('M-26 2H26V40Q26 56 0 66Q-26 56 -26 40Z') +
    at({ y: 32, scale: 0.2 }, sign)
  );
}

/**
 * The silver shape is taller than the coloured body and shows as a rim above and below it. The
 * body's two brightest tones are each replaced by the next darker one, so that it gleams less than
 * the metal.
 */
const can = (tones: Tones) =>
  shadowed(
    4,
    fill(slab(84, 180, 10), polished(SILVER), ACROSS),
    fill(
      'M-42 -78H42L50 -62V66L42 80H-42L-50 66V-62Z',
      polished({ ...tones, shine: tones.light, light: tones.base }),
      ACROSS,
    ),
    embossed(2, fill(slab(92, 10, 5, 0, -88), polished(SILVER), ACROSS)),
    fill(oval(40), [NIGHT.deep, NIGHT.base]),
    line(oval(40), 4, lit(GOLD)),
    at({ scale: 0.56 }, BOLT),
  );

/**
 * The hoops are curves whose control point lies 22 lower, so they sag by 11 in the middle and make
 * the barrel look round.
 */
const barrel = shadowed(
  4,
  fill(
    'M-66 -80H66Q82 0 66 80Q0 102 -66 80Q-82 0 -66 -80Z',
    polished({ ...PURPLE, shine: PURPLE.light, light: PURPLE.base }),
    ACROSS,
  ),
  ...[-52, 56].map((y) => embossed(2, line(`M-70 ${y}Q0 ${y + 22} 70 ${y}`, 11, polished(GOLD), ACROSS))),
  fill(oval(62, 15, 0, -80), [ORANGE.base, GOLD.shine]),
  line(oval(65, 16, 0, -80), 7, polished(GOLD), ACROSS),
  at({ y: 12, scale: 0.5 }, BOLT),
);

const cans = (tones: Tones, ...spots: Spot[]) => scattered(can(tones), ...spots);
/**
 * Drawn large, since `chest` shrinks its sign to a fifth. Circle and wedge overlap, so they read
 * as one hole.
 */
const keyhole = plump(`${oval(36, 36, 0, -30)}M-14 0H14L26 70H-26Z`, 2, GOLD.deep);
const gems = scattered(shadowed(6, emojiMotif('gem-stone')), [-50, -30, 0.22, -20], [52, -28, 0.2, 24]);

/**
 * The order matters: a pack's position decides its number as well as its shine, so inserting one
 * renames all that follow.
 */
const GOLD_PACKS = [
  stack(28, 34, 3) + at({ x: -22, y: 10, scale: 0.48 }, COIN),
  stack(-34, 36, 6) + stack(32, 28, 8) + at({ x: 4, y: 46, scale: 0.42 }, COIN),
  stack(-28, 22, 10) +
    stack(40, 26, 8) +
    stack(-74, 52, 6) +
    stack(78, 60, 4) +
    stack(-8, 66, 5) +
    at({ x: 36, y: 58, scale: 0.36 }, COIN),
  stack(-78, 56, 7) + stack(80, 56, 5) + sack + at({ x: 64, y: 72, scale: 0.26 }, COIN),
  chest(BRONZE, SILVER, heap(5), keyhole) + at({ x: 84, y: 72, scale: 0.26 }, COIN),
  chest(PURPLE, GOLD, heap(5) + gems + at({ y: -68, scale: 0.42 }, shadowed(5, emojiMotif('crown'))), cutStar(RED)) +
    at({ scale: 0.84 }, stack(-112, 92, 6), stack(112, 92, 8), stack(-70, 104, 2)),
];

/**
 * Here, too, the position sets number and shine. The middle can or the barrel comes after those at
 * its sides to stand in front of them.
 */
const ENERGY_PACKS = [
  several(GoodsType.STAMINA, 1),
  several(GoodsType.STAMINA, 3),
  cans(BLUE, [0, 0, 0.94, 8]),
  cans(BLUE, [-62, 6, 0.76, -12], [62, 6, 0.76, 12]) + cans(RED, [0, 2, 0.96]),
  cans(BLUE, [-84, 36, 0.58, -8], [84, 36, 0.58, 8]) + barrel,
  chest(BLUE, SILVER, cans(RED, [-50, -12, 0.48, -14], [50, -12, 0.48, 14], [0, -26, 0.56]), BOLT) +
    cans(BLUE, [-100, 54, 0.44, -8], [100, 54, 0.44, 8]),
  chest(PURPLE, GOLD, scattered(BOLT, [-52, -24, 0.5, -22], [54, -24, 0.5, 14], [0, -38, 0.7]), cutStar(RED)) +
    cans(RED, [-100, 54, 0.44, -8], [100, 54, 0.44, 8]),
];

/** The bigger the pack, the more it shines. */
const shelf = (packs: string[], light: Tones) =>
  packs.map((pack, index) => {
    // The first pack gets no glint, the second one, the third two, and from the fourth on all
    // three are used.
    const glints: Spot[] = [
      [-84, -70, 0.14],
      [96, -44, 0.11],
      [62, -96, 0.08],
    ];
    // Grows in equal steps up to full strength for the last pack. With six packs the first gets
    // 1/6, so a longer list makes each step smaller.
    const halo = faded((index + 1) / packs.length, glow(light.base, 124), rays(light.light, 124));
    return scene(288, 256, halo, at({ scale: 1.08 }, shadowed(4, pack)), sparkles(...glints.slice(0, index)));
  });

/** Numbered as `IAPProductType`, then by the product's `icon`. */
export default {
  ...numbered('Product_1', shelf(GOLD_PACKS, GOLD)),
  ...numbered('Product_3', shelf(ENERGY_PACKS, BLUE)),
} satisfies Pictures;
