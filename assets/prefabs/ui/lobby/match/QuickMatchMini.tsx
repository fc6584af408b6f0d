/*
 * The small card in the look of the quick match.
 */
import { QUICK_MATCH, SmallEventCard } from './eventCards';

export default <SmallEventCard look={QUICK_MATCH} />;
