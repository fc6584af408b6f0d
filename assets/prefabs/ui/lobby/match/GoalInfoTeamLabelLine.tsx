/*
 * The heading above the player's team, as wide as a goal row.
 */
import { RuledHeading } from './parts';

export default <RuledHeading text="YOUR TEAM" width={900} />;
