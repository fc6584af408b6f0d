export interface ContestMatchGoalVO {
  id: string | number;
  minute: number;
  striker: string;
  assist?: string | null;
  distance: number;
  timestamp: number;
}
