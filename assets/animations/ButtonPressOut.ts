/*
 * Takes over at the scale 0.895, angle 1.1 and glow 31 where ButtonPressIn ends, overshoots to
 * 1.02 and -0.2 by frame four and rests at 1 and 0 by frame eight. Glow is switched off just as
 * its opacity reaches 0.
 */
import { AnimationClip } from '#engine/animation/AnimationClip';
import { frame } from './frame';

const UP = frame(4);
const END = frame(8);

export default new AnimationClip('ButtonPressOut', {
  self: {
    scale: [
      [0, 0.895],
      [UP, 1.02, 'settle'],
      [END, 1, 'cubicInOut'],
    ],
    angle: [
      [0, 1.1],
      [UP, -0.2, 'settle'],
      [END, 0, 'cubicInOut'],
    ],
  },
  paths: {
    Glow: {
      active: [
        [0, true],
        [UP, false],
      ],
      opacity: [
        [0, 31],
        [UP, 0],
      ],
    },
  },
});
