export interface PlayerGoalPointsVO {
  userId: string;
  /** The player's share of the side's current goal bar. */
  goalPoints: number;
}
