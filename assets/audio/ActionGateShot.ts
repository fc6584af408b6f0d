/*
 * A kick, followed almost at once by a whoosh falling from 2400 to 600 Hz.
 */
import { kick, whoosh } from './instruments';
import { at, mix, sound } from './synth';

export default sound(0.6, 0.8, () => mix(kick(150), at(0.04, whoosh(0.5, 2400, 600))));
