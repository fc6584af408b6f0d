/*
 * Provides the group table line in its plain form, with `mine` unset.
 */
import { TeamLine } from './teamLine';

export default <TeamLine />;
