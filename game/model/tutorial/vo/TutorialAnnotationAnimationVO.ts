export interface TutorialAnnotationAnimationVO {
  /** The bubble is in its place at once. */
  instant: boolean;
}
