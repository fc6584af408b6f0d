export interface ContestMatchGoalVO {
  /** The goals of a training match have none. */
  id?: string | number;
  minute: number;
  striker: string;
  assist?: string | null;
  distance: number;
  timestamp: number;
}
