/*
 * Makes decorations around the origin for other motifs to layer, by repeating, turning or
 * mirroring a few simple outlines and painting them in the tones they are given.
 */
import { lettering } from '../lettering';
import { oval, star, wedges } from '../outlines';
import { at, embossed, fill, mirrored, plump, radial, SLANTED, type Spot, scattered, times } from '../paint';
import { lit, type Tones } from './tones';

/**
 * Two digits of alpha are appended to the colour, so it must be a hash and six digits.
 */
export const glow = (color: string, radius = 100) => radial(oval(radius), [`${color}cc`, `${color}55`, `${color}00`]);

export const rays = (color: string, radius = 100) =>
  radial(wedges(12, radius), [
    [color, 0.35],
    [`${color}00`, 1],
  ]);

export const sparkles = (...spots: Spot[]) =>
  scattered(fill('M0 -100Q12 -12 100 0Q12 12 0 100Q-12 12 -100 0Q-12 -12 0 -100Z', '#ffffff'), ...spots);

/** A star cut in facets. */
export const cutStar = (tones: Tones) =>
  plump(star(94), 5, tones.shade) +
  fill(star(94), [tones.shine, tones.light, tones.base], SLANTED) +
  times(5, (i) => at({ angle: 72 * i }, fill('M0 0V-94L26.5 -36.5Z', `${tones.shade}99`)));

export const crown = (tones: Tones) =>
  embossed(
    8,
    plump('M-66 50L-86 -34L-40 4L0 -56L40 4L86 -34L66 50Z', 6, lit(tones)),
    fill(oval(15, 15, 0, -62) + oval(13, 13, -86, -40) + oval(13, 13, 86, -40), tones.light),
  ) + embossed(6, plump('M-68 50H68V62H-68Z', 7, lit(tones)));

/** A pair of wings with so many feathers each. */
export function wings(tones: Tones, feathers: number): string {
  const feather = embossed(2.5, fill('M20 14Q84 16 100 -22Q64 -12 20 -16Z', lit(tones)));
  // Of three feathers, row 0 sits at y = -22 in full size and row 2 at y = 22 with scale 0.78.
  const row = (i: number) => at({ y: 22 * (i - (feathers - 1) / 2), scale: 1 - 0.11 * i, angle: 9 * i - 10 }, feather);
  // Counts down so that the upper, larger feathers overlap the lower ones.
  return mirrored(times(feathers, (i) => row(feathers - 1 - i)));
}

/** White lettering around the origin, outlined and with a hard shadow. */
export function caption(text: string, size: number, edge: string): string {
  // Capitals are 0.7 of the size high, so a baseline at 0.35 centres them: size 60 spans -21 to
  // 21.
  const d = lettering(text, { size, y: size * 0.35 });
  return at({ y: size * 0.05 }, plump(d, size * 0.05, edge)) + plump(d, size * 0.05, edge) + fill(d, '#ffffff');
}
