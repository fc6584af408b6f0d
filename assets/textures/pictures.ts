/*
 * Draws two square avatars: a bust with a grey face, and a ball before blue rays. Both go through
 * `avatar`, which stacks the motifs in painting order and marks the picture as standalone.
 */
import { ball } from '#assets/drawing/motifs/ball';
import { rays } from '#assets/drawing/motifs/ornaments';
import { BLUE, lit, STEEL } from '#assets/drawing/motifs/tones';
import { oval, slab } from '#assets/drawing/outlines';
import type { Picture, Pictures } from '#assets/drawing/Picture';
import { at, embossed, fill, line, radial, scene, shadowed } from '#assets/drawing/paint';

const SIZE = 200;
/**
 * Coordinates count from the middle, so this reaches from -100 to 100. The shirt's path goes down
 * to 110, past the edge, and leaves no gap there.
 */
const GROUND = slab(SIZE, SIZE);

const avatar = (...motifs: string[]): Picture => ({ svg: scene(SIZE, SIZE, ...motifs), standalone: 'picture' });

/**
 * The neck is painted before the shirt, which covers its lower corners, and the hair comes last,
 * over the head.
 */
export default {
  /** A player without a picture. */
  DefaultAvatar: avatar(
    fill(GROUND, ['#e8f1ff', '#b9d0fa']),
    fill(slab(38, 50, 10, 0, 30), STEEL.shade),
    embossed(4, fill('M-76 110V92Q-74 50 -22 42L0 66L22 42Q74 50 76 92V110Z', lit(BLUE))),
    line('M-22 43L0 68L22 43', 8, '#ffffff'),
    embossed(4, fill(oval(38, 44, 0, -20) + oval(8, 11, -38, -14) + oval(8, 11, 38, -14), [STEEL.light, STEEL.base])),
    embossed(
      3,
      fill(
        'M-39 -22Q-50 -72 -4 -74Q22 -82 34 -64Q46 -52 39 -22Q34 -44 22 -46Q-4 -36 -28 -46Q-36 -38 -39 -22Z',
        STEEL.shade,
      ),
    ),
  ),
  /** The game itself, as the sender of news. */
  SystemAvatar: avatar(
    radial(GROUND, [BLUE.base, BLUE.deep], { r: 0.7 }),
    rays(BLUE.light, 130),
    at({ scale: 0.66 }, shadowed(8, ball())),
  ),
} satisfies Pictures;
