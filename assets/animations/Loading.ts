/*
 * Loops one full turn every 0.9 seconds, at an even pace.
 */
import { turningClip } from './turning';

export default turningClip('Loading', 0.9);
