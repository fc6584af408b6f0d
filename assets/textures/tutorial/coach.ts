/*
 * Paints a bust in layers from back to front: the badge's shadow, then ground, rays and jacket cut
 * to the badge, then two rims over the cut edge, and last head and cap. These two are not clipped,
 * so they may rise above the badge. Jacket, head and cap share the scale of 1.85; change it for
 * all of them or the neck no longer fits.
 */
import { rays } from '#assets/drawing/motifs/ornaments';
import { BLUE, GOLD, gleaming } from '#assets/drawing/motifs/tones';
import { oval, star } from '#assets/drawing/outlines';
import { at, clipped, embossed, fill, line, radial, SLANTED, scene, shadowed } from '#assets/drawing/paint';
import { head, type Looks } from '../loading/head';
import { INK, solid, type Tone } from '../loading/shapes';

const LOOKS: Looks = { skin: ['#f2b588', '#c97a55'], hair: ['#c9d0de', '#7d879f'], hairstyle: 'crop', beard: 'full' };
const TRACKSUIT: Tone = ['#f2432e', '#a3162a'];
const CAP: Tone = ['#2a4fb0', '#142a6b'];
const WHISTLE: Tone = ['#ffe27a', '#dd8410'];

const BADGE = oval(238, 238, 0, 60);

/**
 * Each part covers the one before: neck over jacket, collar over neck, whistle last. The hem at y
 * 260 lies 481 down once scaled, far below the badge, so the clip ends the bust and not the hem.
 */
const jacket =
  solid(
    'M-36 78C-70 92 -120 100 -134 150L-150 260H150L134 150C120 100 76 92 42 78Z',
    TRACKSUIT,
    line('M-44 92Q-116 104 -126 190M50 92Q118 104 128 190', 9, '#ffffff') + line('M3 120V260', 5, TRACKSUIT[1]),
  ) +
  solid('M-26 40H32V84L3 118L-26 84Z', LOOKS.skin, fill(oval(44, 30, 4, 70), LOOKS.skin[1]), 6) +
  solid(['M-30 70L3 120L-26 126L-48 88Z', 'M36 70L3 120L32 126L54 88Z'], ['#ffffff', '#9fb2e0'], '', 5) +
  line('M-24 128L0 152L28 128', 4, INK) +
  solid('M-26 146H6A14 14 0 1 1 -7 158H-26Z', WHISTLE, fill(oval(4, 4, 7, 160), INK), 4);

const cap =
  solid(
    'M-69 -30C-80 -86 -40 -112 4 -112C48 -112 72 -86 69 -46Q0 -58 -69 -30Z',
    CAP,
    at({ x: 22, y: -80 }, fill(star(17), GOLD.light)),
  ) + solid('M-20 -48Q50 -70 112 -42Q116 -32 102 -32Q44 -46 -20 -40Z', CAP, '', 5);

/** His bust, rising out of a round badge. */
export const coach = () =>
  scene(
    533,
    700,
    shadowed(8, fill(BADGE, BLUE.deep)),
    clipped(
      BADGE,
      radial(BADGE, [BLUE.light, BLUE.shade]),
      at({ y: 40 }, rays(BLUE.shine, 260)),
      at({ y: -60, scale: 1.85 }, jacket),
    ),
    line(BADGE, 26, GOLD.deep),
    embossed(3, line(BADGE, 18, gleaming(GOLD), SLANTED)),
    at({ y: -70, scale: 1.85 }, head(LOOKS), cap),
  );
