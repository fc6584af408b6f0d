/*
 * Brings the node itself from invisible to fully opaque in a third of a second.
 */
import { AnimationClip } from '#engine/animation/AnimationClip';

export default new AnimationClip('UIFadeIn', {
  self: {
    opacity: [
      [0, 0],
      [1 / 3, 255],
    ],
  },
});
