/*
 * A 1700 Hz blip and a shorter burst of noise, both over by 0.06 seconds.
 */
import { band, mix, noise, sound, struck, tone } from '../synth';

export default sound(0.07, 0.6, () => mix(struck(tone(1700), 0.04), struck(band(noise(), 3000), 0.02)));
