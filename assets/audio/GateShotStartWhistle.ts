/*
 * One whistle blow, silent again 0.05 seconds before the clip ends.
 */
import { whistle } from './instruments';
import { sound } from './synth';

export default sound(0.7, 0.4, () => whistle(0.65));
