/*
 * Moves a knob across its switch in a sixth of a second while two labels change places. One fades
 * out in the first half, the other in during the second, so they do not overlap.
 */
import { AnimationClip } from '#engine/animation/AnimationClip';

/** How far the knob rests from the middle of its switch. */
export const KNOB_TRAVEL = 56;
const END = 1 / 6;

/**
 * The sign of `knobEnd` sets the direction, as the knob starts from `-knobEnd`.
 */
export function toggleClip(name: string, knobEnd: number, leaving: string, coming: string): AnimationClip {
  return new AnimationClip(name, {
    paths: {
      ToggleCircle: {
        x: [
          [0, -knobEnd],
          [END, knobEnd, 'cubicInOut'],
        ],
      },
      [leaving]: {
        opacity: [
          [0, 255],
          [END / 2, 0],
        ],
      },
      [coming]: {
        opacity: [
          [END / 2, 0],
          [END, 255],
        ],
      },
    },
  });
}
