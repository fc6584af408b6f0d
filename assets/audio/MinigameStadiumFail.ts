/*
 * The groan gets the clip's own length, so it fades out exactly at the end.
 */
import { groan } from './instruments';
import { sound } from './synth';

export default sound(2.4, 0.9, () => groan(2.4));
