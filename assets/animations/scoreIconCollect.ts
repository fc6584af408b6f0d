/*
 * Builds a family of clips in which an icon squashes, stretches and comes to rest within 17
 * frames, while a glow flashes and strokes spread out and fade. One builder makes them all from a
 * list of angles.
 */
import { AnimationClip } from '#engine/animation/AnimationClip';
import { frame } from './frame';

const SQUASHED = frame(4);
const STRETCHED = frame(10);
const END = frame(17);

/** The clips differ only in where the strokes point, so that icons landing in a row do not look alike. */
const STROKE_ANGLES = [0, 33, -60, 145, 270];

/**
 * Width and height move against each other: 1.25 by 0.8 at frame 4, then 0.94 by 1.12 at frame 10.
 */
const collect = (name: string, angle: number) =>
  new AnimationClip(name, {
    paths: {
      Icon: {
        scaleX: [
          [0, 1],
          [SQUASHED, 1.25, 'quadOut'],
          [STRETCHED, 0.94, 'sineInOut'],
          [END, 1, 'sineInOut'],
        ],
        scaleY: [
          [0, 1],
          [SQUASHED, 0.8, 'quadOut'],
          [STRETCHED, 1.12, 'sineInOut'],
          [END, 1, 'sineInOut'],
        ],
      },
      Glow: {
        opacity: [
          [0, 0],
          [SQUASHED, 255],
          [END, 0],
        ],
      },
      StrokesFX: {
        angle: [[0, angle]],
        scale: [
          [0, 0.5],
          [END, 1.35, 'cubicOut'],
        ],
        opacity: [
          [0, 255],
          [STRETCHED, 255],
          [END, 0],
        ],
      },
    },
  });

/**
 * The first name has no number and the second ends in 2, so angle 33 gives ScoreIconCollect2. Add
 * new angles at the end, or the later names shift.
 */
export const scoreIconCollect = STROKE_ANGLES.map((angle, index) =>
  collect(`ScoreIconCollect${index === 0 ? '' : index + 1}`, angle),
);
