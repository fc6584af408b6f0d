/** The goal bar of one side. */
export interface ContestMatchGoalPointsVO {
  current?: number;
  /** The points that make a goal. */
  max?: number;
}
