/*
 * A ruled heading with a translated text for upcoming matches.
 */
import { RuledHeading } from './parts';

export default <RuledHeading textKey="scene.lobby.tournament.upcoming" />;
