import { AnimationClip } from '#engine/animation/AnimationClip';
import { SNAP } from './buttonPress';

const [DOWN, END] = [2 / 60, 5 / 60];

export default new AnimationClip('ButtonPressIn', {
  self: {
    scale: [
      [0, 1],
      [DOWN, 0.9, SNAP],
      [END, 0.895],
    ],
    angle: [
      [0, 0],
      [DOWN, 1, SNAP],
      [END, 1.1],
    ],
  },
  paths: {
    Glow: {
      active: [[0, true]],
      opacity: [
        [0, 0],
        [DOWN, 30, SNAP],
        [END, 31],
      ],
    },
  },
});
