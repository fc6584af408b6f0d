/*
 * Provides a playoff day button, date above and stage below.
 */
import { DayButton } from './dayButton';

export default <DayButton top="MARCH 12" main="1/4" />;
