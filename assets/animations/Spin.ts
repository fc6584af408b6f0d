import { AnimationClip } from '#engine/animation/AnimationClip';

export default new AnimationClip('Spin', {
  wrapMode: 'loop',
  self: {
    angle: [
      [0, 0],
      [40, -360],
    ],
  },
});
