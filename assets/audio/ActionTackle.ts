/*
 * A falling whoosh with a low kick that lands before it has faded.
 */
import { kick, whoosh } from './instruments';
import { at, mix, sound } from './synth';

export default sound(0.6, 0.7, () => mix(whoosh(0.35, 3200, 900), at(0.25, kick(120))));
