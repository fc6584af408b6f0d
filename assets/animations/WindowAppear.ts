/*
 * Raises Content from y -2000, slightly past its place and back, in half a second.
 */
import { appearClip } from './windowClips';

export default appearClip('WindowAppear', 'Content');
