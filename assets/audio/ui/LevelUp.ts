/*
 * Three short horn notes climb to a held chord at 0.42 seconds, whose top is the next step up, and
 * five bells run upwards over it.
 */
import { horn, run } from '../instruments';
import { at, mix, sound } from '../synth';

export default sound(2, 0.7, () =>
  mix(
    run([0, 4, 7], 0.13, (pitch) => horn(pitch, 0.14)),
    at(0.42, mix(horn(12, 1.1), horn(7, 1.1), horn(4, 1.1))),
    at(0.5, run([12, 16, 19, 24, 28], 0.09)),
  ),
);
