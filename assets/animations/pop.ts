import { AnimationClip } from '#engine/animation/AnimationClip';

/** A number that has just changed. */
export const pop = new AnimationClip('Pop', {
  self: {
    scale: [
      [0, 1.5],
      [0.25, 1, 'backOut'],
    ],
  },
});
