/**
 * The two directions in which the hole overlay's animation can run.
 */
export enum TutorialAnnotationHoleOverlayAnimation {
  IN = 'in',
  OUT = 'out',
}
