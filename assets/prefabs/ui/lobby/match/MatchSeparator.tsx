/*
 * A ruled heading between matches, with a day as sample.
 */
import { sample } from '#kit';
import { RuledHeading } from './parts';

export default <RuledHeading text={sample('TOMORROW')} />;
