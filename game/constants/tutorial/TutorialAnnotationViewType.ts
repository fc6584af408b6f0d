/**
 * The two kinds of annotation view, with capitalised values that compare case-sensitively.
 */
export enum TutorialAnnotationViewType {
  OVERLAY = 'Overlay',
  HOVER = 'Hover',
}
