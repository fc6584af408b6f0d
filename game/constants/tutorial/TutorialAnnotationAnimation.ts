/**
 * An annotation's animation; NONE is the text 'none', which counts as true in a condition.
 */
export enum TutorialAnnotationAnimation {
  NONE = 'none',
  DEFAULT = 'default',
}
