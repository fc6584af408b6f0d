/*
 * A single whoosh, rising from 500 to 3200 Hz over the whole clip.
 */
import { whoosh } from '../instruments';
import { sound } from '../synth';

export default sound(0.35, 0.7, () => whoosh(0.35, 500, 3200));
