/** A transfer window. */
export interface SeasonTransferVO {
  timeRange: [start: number, end: number];
}
