/*
 * Collects all lobby pictures into one export and adds the lamps, plank and glows of the showcase.
 * Lamps differ only in their bulb, glows only in their metal.
 */
import { box } from '#assets/drawing/box';
import { rays } from '#assets/drawing/motifs/ornaments';
import { BRONZE, GOLD, lit, NIGHT, SILVER, STEEL, type Tones } from '#assets/drawing/motifs/tones';
import { oval } from '#assets/drawing/outlines';
import { coarse, insets, type Pictures } from '#assets/drawing/Picture';
import { bare, embossed, fill, plump, scene } from '#assets/drawing/paint';
import { blurred } from '#assets/drawing/svg';
import { penalty } from './penalty';
import { signs } from './signs';
import { surfaces } from './surfaces';

const lamp = (bulb: string) =>
  scene(84, 36, embossed(2, plump('M-24 -15H24L37 6H-37Z', 3, lit(STEEL))), fill(oval(33, 8, 0, 8), bulb));

const aura = (metal: Tones) => coarse(0.5, bare(320, rays(metal.light)));

/**
 * The close stops from 0.56 to 0.66 give the plank a crisp gold band. Its slice of 16 and 24
 * exceeds the radius of 14, which keeps the round corners out of the stretched part.
 */
const showcase = {
  Lamp: lamp(GOLD.shine),
  LampOff: lamp(NIGHT.shade),
  LampLight: scene(120, 150, blurred(6, fill('M-15 -72H15L54 70H-54Z', ['#fff3c4bb', '#fff3c422']))),
  Plank: box({
    width: 64,
    height: 68,
    radius: 14,
    fill: ['#1c356f', ['#4470cc', 0.56], ['#ffe27a', 0.58], ['#f5a524', 0.64], ['#24448f', 0.66], '#16306b'],
    shadows: [{ y: 8, blur: 10, color: '#00000088' }],
    slice: insets(16, 24),
  }),
  AuraGold: aura(GOLD),
  AuraSilver: aura(SILVER),
  AuraBronze: aura(BRONZE),
};

/**
 * On equal names the later spread wins silently, so names must differ across the four groups.
 */
export default { ...surfaces, ...signs, ...penalty, ...showcase } satisfies Pictures;
