import { AnimationClip } from '#engine/animation/AnimationClip';

export default new AnimationClip('WindowAppear', {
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
        [0.4, -5, 'sineInOut'],
        [0.5, 0, 'sineInOut'],
      ],
      scale: [
        [0, 0.85],
        [0.25, 1, 'quadOut'],
      ],
    },
  },
});
