/*
 * Two clips under their own names, alike but for the pitch of the kick.
 */
import { kick } from './instruments';
import { sound } from './synth';

export default { PlayerKick_1: sound(0.3, 0.9, () => kick(160)), PlayerKick_2: sound(0.3, 0.9, () => kick(195)) };
