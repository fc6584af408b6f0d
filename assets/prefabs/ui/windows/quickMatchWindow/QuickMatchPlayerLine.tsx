/*
 * Provides the quick match ranking line with `mine` unset.
 */
import { PlayerLine } from './playerLine';

export default <PlayerLine />;
