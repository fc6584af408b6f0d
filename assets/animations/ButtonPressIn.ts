/*
 * Shrinks the node to 0.9 and tilts it by 1 within two frames while Glow lights up, then creeps on
 * until frame five. ButtonPressOut starts from these last values (0.895, 1.1 and 31), so change
 * them in both or the button jumps on release.
 */
import { AnimationClip } from '#engine/animation/AnimationClip';
import { frame } from './frame';

const DOWN = frame(2);
const END = frame(5);

export default new AnimationClip('ButtonPressIn', {
  self: {
    scale: [
      [0, 1],
      [DOWN, 0.9, 'settle'],
      [END, 0.895],
    ],
    angle: [
      [0, 0],
      [DOWN, 1, 'settle'],
      [END, 1.1],
    ],
  },
  paths: {
    Glow: {
      active: [[0, true]],
      opacity: [
        [0, 0],
        [DOWN, 30, 'settle'],
        [END, 31],
      ],
    },
  },
});
