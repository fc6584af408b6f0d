/*
 * Four seconds hold two whole rounds of clapping, which keeps the beat across the seam.
 */
import { stadium } from '../instruments';
import { loop } from '../synth';

export default loop(4, 0.8, () => stadium(0.25));
