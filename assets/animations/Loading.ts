import { AnimationClip } from '#engine/animation/AnimationClip';

export default new AnimationClip('Loading', {
  wrapMode: 'loop',
  self: {
    angle: [
      [0, 0],
      [0.9, -360],
    ],
  },
});
