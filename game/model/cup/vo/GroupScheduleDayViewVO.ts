/**
 * Two texts for one day in the row of `GroupScheduleDaysVO`.
 */
export interface GroupScheduleDayViewVO {
  topText: string;
  bottomText: string;
}
