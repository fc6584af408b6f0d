/*
 * Three loops of a crowd growing wilder. Excitement 0.4 still claps three times a round; 0.7 and 1
 * pass the 0.6 mark and clap five times.
 */
import { stadium } from '../instruments';
import { loop } from '../synth';

export default {
  PassStage_0: loop(4, 0.75, () => stadium(0.4)),
  PassStage_1: loop(4, 0.85, () => stadium(0.7)),
  PassStage_2: loop(4, 0.95, () => stadium(1)),
};
