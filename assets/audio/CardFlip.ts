/*
 * A short rising whoosh that ends in a snap of noise at 0.08 seconds.
 */
import { whoosh } from './instruments';
import { at, band, mix, noise, sound, struck } from './synth';

export default sound(0.16, 0.45, () => mix(whoosh(0.09, 1200, 3800), at(0.08, struck(band(noise(), 2000), 0.04))));
