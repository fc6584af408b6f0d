import type { GroupScheduleDayViewVO } from './GroupScheduleDayViewVO';

export interface GroupScheduleDaysVO {
  days: GroupScheduleDayViewVO[];
  /** The index to scroll to. It may lie outside the row. */
  currentDay: number;
}
