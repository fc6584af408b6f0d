/*
 * Dips Content by 80 before it shoots up to y 2000, within 5/12 of a second.
 */
import { disappearClip } from './windowClips';

export default disappearClip('WindowDisappear', 'Content');
