import { AnimationClip } from '#engine/animation/AnimationClip';

const END = 5 / 12;

export default new AnimationClip('WindowDisappear', {
  paths: {
    Backdrop: {
      opacity: [
        [0, 185],
        [END, 0, 'quadIn'],
      ],
    },
    Content: {
      y: [
        [0, 0],
        [1 / 12, -80, 'quadOut'],
        [END, 2000, 'quadIn'],
      ],
      scale: [
        [0, 1],
        [END, 0.8, 'quadIn'],
      ],
    },
  },
});
