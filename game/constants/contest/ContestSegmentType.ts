/**
 * Tells ordinary segments from penalty ones by number.
 */
export enum ContestSegmentType {
  /**
   * Zero is falsy, so a missing type needs an explicit comparison.
   */
  NORMAL = 0,
  PENALTY = 1,
}
