/*
 * A tiny chirp, leaping from 520 to 900 Hz in 0.04 seconds while it dies away.
 */
import { line, sound, struck, tone } from '../synth';

export default sound(0.1, 0.4, () => struck(tone(line([0, 520], [0.04, 900]), [1, 0.2]), 0.09));
