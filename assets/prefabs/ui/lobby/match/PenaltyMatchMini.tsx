/*
 * The small card in the look of the penalty room.
 */
import { PENALTY_ROOM, SmallEventCard } from './eventCards';

export default <SmallEventCard look={PENALTY_ROOM} />;
