/*
 * Provides a group stage day button, round above and date below.
 */
import { DayButton } from './dayButton';

export default <DayButton top="ROUND 1" main="MARCH 07" />;
