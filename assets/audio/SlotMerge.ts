/*
 * A rising whoosh runs into a kick and two bells struck together at 0.26 seconds.
 */
import { bell, kick, whoosh } from './instruments';
import { at, gain, mix, sound } from './synth';

export default sound(0.8, 0.55, () =>
  mix(whoosh(0.3, 500, 3000), at(0.26, gain(mix(kick(200), bell(7), bell(12)), 0.4))),
);
