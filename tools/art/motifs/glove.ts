/*
 * Stacks SVG pieces from back to front: the digits first, so that the palm covers their roots,
 * then the star, the strap and the strap's label.
 */
import { slab, star } from '../outlines';
import { at, embossed, fill, line, plump, shadowed } from '../paint';
import { BLUE, GOLD, lit, NIGHT, SILVER, type Tones } from './tones';

/**
 * Each path runs from root to tip; y grows downwards, so the tips are negative.
 */
const FINGERS = ['M-28 0L-39 -66', 'M0 -4L-4 -79', 'M26 0L31 -70', 'M46 10L63 -44'];
const THUMB = 'M-30 42Q-56 28 -70 -2';

/** A goalkeeper's glove: what the player sees of a shield. */
export function glove(foam: Tones = SILVER, back: Tones = BLUE, strap: Tones = NIGHT): string {
  const padding = [foam.shine, foam.light];
  // Each digit is one path stroked twice: 31 wide as padding, then 11 wide as a coloured stripe on
  // top.
  const finger = (d: string) =>
    embossed(4, line(d, 31, padding)) + at({ scale: 0.94 }, line(d, 11, [back.light, back.base]));
  return at(
    { x: 3, angle: 8 },
    [THUMB, ...FINGERS].map(finger).join(''),
    shadowed(2, embossed(5, fill('M-45 -12Q8 -32 63 -4Q64 40 44 66H-32Q-50 40 -45 -12Z', lit(back)))),
    at({ x: 8, y: 18 }, shadowed(2, plump(star(22), 2, padding))),
    shadowed(2, embossed(4, fill(slab(92, 34, 11, 6, 74), lit(strap)))),
    fill(slab(48, 10, 5, 6, 74), foam.light),
  );
}

export const goldenGlove = () =>
  glove(
    { ...GOLD, shine: GOLD.light, light: '#ffd24d' },
    { ...GOLD, light: GOLD.base, base: '#ee9a14', shade: '#c46c08' },
    { ...GOLD, light: GOLD.shade, base: '#a85c08', shade: GOLD.deep },
  );
