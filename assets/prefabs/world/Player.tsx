/*
 * A lone footballer that is told to play `simpleIdle`.
 */
import { Footballer } from '../../models/footballer/index';

export default <Footballer plays="simpleIdle" />;
