/*
 * A trembling tone climbs from 260 to 780 Hz, swelling until 1.3 seconds.
 */
import { gain, line, sound, tone, wobble } from './synth';

export default sound(1.5, 0.4, () =>
  gain(gain(tone(line([0, 260], [1.5, 780]), [1, 0.5, 0.25]), wobble(0.6, 0.4, 13)), line([0, 0], [1.3, 1], [1.5, 0])),
);
