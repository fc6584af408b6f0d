/**
 * One side's score: the goals are required, the goal point values optional.
 */
export interface UpperUITeamScoreVO {
  goalPointsCurrent?: number;
  goalPointsMax?: number;
  goals: number;
}
