import type { ScheduleMatchVO } from './ScheduleMatchVO';

/** One day of a schedule. */
export interface ScheduleRoundVO {
  timestamp: number;
  matches: ScheduleMatchVO[];
}
