/** What a player can do with the ball, as the cards and presents show it. */
import { oval, star } from '../outlines';
import { at, clipped, embossed, fill, line, plump, shadowed, times } from '../paint';
import { GREEN, lit, NIGHT, SILVER, type Tones } from './tones';

/**
 * Layers run from the grass through the net and posts to the burst and the ball, which is a
 * finished motif drawn at half size.
 */
export function gateShot(ball: string, posts: Tones, burst: Tones): string {
  const mouth = 'M-88 44V-66H88V44Z';
  // The slanted lines are 110 high like the mouth and run from x = -216 to 206, so the mesh has no
  // gaps before clipping.
  const net = times(13, (i) => `M${26 * i - 216} -66l110 110m0 -110l-110 110`);
  return (
    fill(oval(100, 22, 0, 48), lit(GREEN)) +
    clipped(mouth, fill(mouth, [NIGHT.base, NIGHT.light]), line(net, 2.5, '#ffffff99')) +
    shadowed(2, embossed(3, line('M-88 46V-66H88V46', 14, [posts.light, posts.base]))) +
    at({ y: 30 }, plump(star(70, 46, 10), 2, [burst.shine, burst.base]), at({ scale: 0.5 }, shadowed(6, ball)))
  );
}

/**
 * The ball covers the arrow's tail, so it must follow the arrow. The two ovals share the centre
 * (64, 62) and form a ringed spot.
 */
export const pass = (ball: string, arrow: Tones) =>
  shadowed(3, embossed(5, plump('M-72 24Q-64 -62 30 -68V-92L92 -50L30 -8V-32Q-24 -34 -30 24Z', 5, lit(arrow)))) +
  at({ x: -34, y: 40, scale: 0.6 }, shadowed(6, ball)) +
  line(oval(27, 13, 64, 62), 8, arrow.base) +
  fill(oval(10, 5, 64, 62), arrow.shade);

/**
 * Serves as both clip and cloth, so sleeve bands and collar may overrun it.
 */
const SHIRT =
  'M-28 -84Q0 -72 28 -84L62 -72Q80 -60 98 -20L66 -2L54 -24V82Q0 94 -54 82V-24L-66 -2L-98 -20Q-80 -60 -62 -72Z';

/** `print` is a motif that the shirt cuts out. */
export const shirt = (cloth: Tones, print = '', trim: Tones = SILVER) =>
  embossed(
    6,
    clipped(
      SHIRT,
      fill(SHIRT, [cloth.light, cloth.base]),
      print,
      line('M-98 -22L-64 -3M98 -22L64 -3', 16, trim.base),
      line('M-54 -24L-58 -70M54 -24L58 -70', 2.5, '#0a123033'),
      plump('M-26 -86L0 -54L26 -86Z', 7, trim.base),
      fill('M-23 -90L0 -60L23 -90Z', NIGHT.base),
    ),
  );
