/** Why play in a segment has ended. */
export interface FinishSegmentVO {
  matchOver: boolean;
  /** Penalties follow. */
  penalty: boolean;
}
