/** The thirds of the goal, as the striker sees them. */
export enum GateShotTarget {
  LEFT = 0,
  CENTER = 1,
  RIGHT = 2,
}
