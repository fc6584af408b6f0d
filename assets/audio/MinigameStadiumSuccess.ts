/*
 * A cheer as long as the clip, with two faint horns from 0.3 seconds.
 */
import { cheer, horn } from './instruments';
import { at, gain, mix, sound } from './synth';

export default sound(3.5, 0.95, () => mix(cheer(3.5), at(0.3, gain(mix(horn(-2, 1.2), horn(2, 1.2)), 0.025))));
