/*
 * Shows a penalty shot as a neutral, won or lost dot.
 */
import { Choice } from '#kit';
import { shootingPath } from './shooting';

export default (
  <Choice name="PenaltyShootDot" of={(['DotNeutral', 'DotWon', 'DotLost'] as const).map(shootingPath)} size={54} />
);
