export interface GoldenBootIncrementAnimationVO {
  /** Where the animation ends. */
  currentProgress: number;
}
