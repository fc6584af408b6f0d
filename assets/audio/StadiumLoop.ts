/*
 * A nearly calm crowd. Eight seconds hold four whole rounds of clapping, so the beat survives the
 * seam.
 */
import { stadium } from './instruments';
import { loop } from './synth';

export default loop(8, 0.8, () => stadium(0.1));
