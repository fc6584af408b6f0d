/** Both count from 1. */
export interface DailyBonusDayViewVO {
  day: number;
  currentDay: number;
}
