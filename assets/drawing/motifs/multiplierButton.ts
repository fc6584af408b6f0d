/*
 * Paints a multiplier's button as a box whose burst and glints grow with `heat`, all centred on
 * the face above the foot rather than on the whole height.
 */
import { box } from '../box';
import { slab } from '../outlines';
import type { Picture } from '../Picture';
import { at, clipped, faded } from '../paint';
import { rays, sparkles } from './ornaments';
import type { Tones } from './tones';

const FOOT = 12;

/** Without a number: the game writes that on it, in white. */
export function multiplierButton(width: number, height: number, tones: Tones, heat: number): Picture {
  const radius = Math.round(height * 0.26);
  const burst = clipped(slab(width, height - FOOT, radius), faded(heat * 0.8, rays(tones.light, width * 0.7)));
  // With the heats of `perMultiplier`, rung 5 gives 5 / 8 = 0.625 and no glints, rung 6 gives 0.75
  // and both.
  const glints = heat > 0.7 ? sparkles([-width * 0.36, -height * 0.26, 0.13], [width * 0.38, height * 0.24, 0.09]) : '';
  return box({
    width,
    height,
    radius,
    fill: [tones.base, tones.shade],
    innerShadows: [
      { y: -FOOT, color: tones.deep },
      { y: 6, color: '#ffffff80' },
    ],
    shadows: [{ y: 6, blur: 10, color: '#00000077' }],
    content: at({ x: width / 2, y: (height - FOOT) / 2 }, burst, glints),
  });
}
