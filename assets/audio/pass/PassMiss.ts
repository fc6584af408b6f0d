/*
 * The groan of MinigameStadiumFail in 1.8 seconds, falling faster through the same pitches.
 */
import { groan } from '../instruments';
import { sound } from '../synth';

export default sound(1.8, 0.9, () => groan(1.8));
