/*
 * Moves a tutorial note and its tap hint. The note's content rises from below while the backdrop
 * comes up, and later leaves through the top. The hint swings into place once, and a separate loop
 * then dims and restores its opacity.
 */
import { AnimationClip } from '#engine/animation/AnimationClip';

const SHORT = 5 / 12;

export const appear = new AnimationClip('AnnotationAppear', {
  paths: {
    Backdrop: {
      opacity: [
        [0, 0],
        [0.25, 185],
      ],
    },
    Content: {
      y: [
        [0, -2000],
        [0.25, 40, 'cubicOut'],
        [0.283, 40],
        [0.4, -5, 'sineInOut'],
        [0.433, -5],
        [0.5, 0, 'sineInOut'],
      ],
      scaleX: [
        [0, 0.85],
        [0.25, 1],
      ],
    },
  },
});

/**
 * Starts on the values that the entrance ends on, backdrop 185 and content y 0, so no jump shows.
 * The content dips by 80 before it flies up.
 */
export const disappear = new AnimationClip('AnnotationDisappear', {
  paths: {
    Backdrop: {
      opacity: [
        [0, 185],
        [SHORT, 0],
      ],
    },
    Content: {
      y: [
        [0, 0],
        [1 / 12, -80, 'quadOut'],
        [SHORT, 2000, 'quadIn'],
      ],
      scaleX: [
        [1 / 12, 1],
        [SHORT, 0.8],
      ],
    },
  },
});

export const tapToContinue = new AnimationClip('TapToContinueAppear', {
  paths: {
    AnimationContent: {
      y: [
        [0, 50],
        [0.25, -35, 'sineInOut'],
      ],
      scale: [
        [0, 0.9],
        [0.25, 1.05, 'sineInOut'],
        [1 / 3, 1.05],
        [SHORT, 1, 'sineInOut'],
      ],
    },
  },
});

/**
 * First and last opacity are both 255, so the loop has no seam.
 */
export const beckon = new AnimationClip('TapToContinueBeckon', {
  wrapMode: 'loop',
  self: {
    opacity: [
      [0, 255],
      [0.8, 205, 'sineInOut'],
      [1.6, 255, 'sineInOut'],
    ],
  },
});
