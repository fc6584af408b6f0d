/*
 * An empty slot in the match list for an event card.
 */
import { EventSlot } from './eventCards';

export default <EventSlot />;
