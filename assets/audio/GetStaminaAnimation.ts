/*
 * A tone sweeps up from 300 to 1500 Hz, and a bell joins before it arrives.
 */
import { bell } from './instruments';
import { at, line, mix, sound, struck, tone } from './synth';

export default sound(0.6, 0.45, () =>
  mix(struck(tone(line([0, 300], [0.25, 1500]), [1, 0.4, 0.3]), 0.5), at(0.16, bell(19, 0.4))),
);
