export interface PassTargetClickedVO {
  target: number;
  /** The targets that were shown, in ascending order. */
  activeTargets: number[];
}
