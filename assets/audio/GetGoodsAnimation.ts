/*
 * Four quick bells, 0.06 seconds apart, each ringing on into the next.
 */
import { bell, run } from './instruments';
import { sound } from './synth';

export default sound(0.7, 0.7, () => run([12, 19, 16, 24], 0.06, (pitch) => bell(pitch, 0.4)));
