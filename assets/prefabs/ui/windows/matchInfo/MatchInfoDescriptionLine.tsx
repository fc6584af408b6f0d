/*
 * Provides one bulleted rule line, filled with a sample text.
 */
import { sample } from '#kit';
import { BulletLine } from './bulletLine';

export default (
  <BulletLine text={sample('Team gets 3 points for the win, 1 points for the draw and 0 points for loss.')} />
);
