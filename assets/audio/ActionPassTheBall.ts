/*
 * One kick and, 0.28 seconds later, a higher and weaker one in answer.
 */
import { kick } from './instruments';
import { at, gain, mix, sound } from './synth';

export default sound(0.5, 0.6, () => mix(kick(210), at(0.28, gain(kick(240), 0.4))));
