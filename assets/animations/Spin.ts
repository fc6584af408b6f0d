/*
 * The same endless turn as Loading, slowed to 40 seconds a round.
 */
import { turningClip } from './turning';

export default turningClip('Spin', 40);
