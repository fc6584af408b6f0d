/**
 * Where an annotation sits; the values are capitalised, so 'top' equals none of them.
 */
export enum TutorialAnnotationPosition {
  TOP = 'Top',
  BOTTOM = 'Bottom',
  TOP_EDGE = 'TopEdge',
  BOTTOM_EDGE = 'BottomEdge',
  CENTER = 'Center',
}
