import type { Picture, Pictures } from '../Picture';
import { BLUE, GOLD, GREEN, ORANGE, PINK, PURPLE, RED, STEEL, TEAL, type Tones } from './tones';

/** A multiplier has the same colour wherever it shows. */
const LADDER = { 1: STEEL, 2: BLUE, 3: TEAL, 5: GREEN, 10: PURPLE, 15: PINK, 25: RED, 50: ORANGE, 100: GOLD };

/** A picture for each multiplier, named by the prefix and its number. `heat` rises from 0 to 1 along the ladder. */
export function perMultiplier(prefix: string, draw: (tones: Tones, heat: number) => Picture | string): Pictures {
  return Object.fromEntries(
    Object.entries(LADDER).map(([multiplier, tones], rung, { length }) => [
      prefix + multiplier,
      draw(tones, rung / (length - 1)),
    ]),
  );
}
