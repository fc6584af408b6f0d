/*
 * A short horn note leads into a held chord, over which four bells climb from 0.2 seconds.
 */
import { horn, run } from '../instruments';
import { at, mix, sound } from '../synth';

export default sound(1.2, 0.8, () =>
  mix(horn(7, 0.13), at(0.14, mix(horn(12, 0.9), horn(7, 0.9), horn(4, 0.9))), at(0.2, run([12, 16, 19, 24], 0.07))),
);
