import { at, faded } from '../paint';
import { ball } from './ball';
import { glow, rays } from './ornaments';
import { gateShot } from './plays';
import { SILVER, type Tones } from './tones';

/** A shot at goal as a present, in the colour of its multiplier. */
export const giftedShot = (tones: Tones, heat: number) =>
  faded(0.3 + 0.7 * heat, glow(tones.base), rays(tones.light)) +
  at(
    { scale: 0.86 },
    gateShot(ball(), { ...tones, light: SILVER.shine, base: tones.light }, { ...tones, shine: tones.light }),
  );
