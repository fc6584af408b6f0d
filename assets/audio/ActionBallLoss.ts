/*
 * A low kick, then three horn notes stepping downwards at a quarter of their strength.
 */
import { horn, kick, run } from './instruments';
import { at, gain, mix, sound } from './synth';

export default sound(0.7, 0.6, () =>
  mix(
    kick(130),
    at(
      0.08,
      gain(
        run([-1, -5, -10], 0.13, (pitch) => horn(pitch, 0.22)),
        0.25,
      ),
    ),
  ),
);
