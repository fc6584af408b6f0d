/*
 * Three muted horn notes, each starting a semitone lower; the last is long and slides down two
 * more.
 */
import { mutedHorn } from '../instruments';
import { at, mix, sound } from '../synth';

export default sound(1.5, 0.8, () =>
  mix(mutedHorn(-5, -5.3, 0.24), at(0.26, mutedHorn(-6, -6.3, 0.24)), at(0.52, mutedHorn(-7, -9, 0.95))),
);
