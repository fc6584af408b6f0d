/*
 * A deep kick under noise that sinks from 2200 to 150 Hz in 0.6 seconds.
 */
import { kick } from '../instruments';
import { band, gain, line, mix, noise, sound, struck } from '../synth';

export default sound(1, 0.95, () => mix(kick(110), struck(gain(band(noise(), line([0, 2200], [0.6, 150])), 4), 1)));
