import { SkeletalClip } from '#engine/3d/SkeletalClip';
import {
  BREATHING,
  CARRYING,
  FOLLOWING_THROUGH,
  LANDING,
  PUSHING,
  READY,
  STANDING,
  STRIKING,
  WINDING_UP,
} from './clips';
import { keysOf, otherSide, type Stance } from './stance';

const WAITING: Stance = {
  at: [0.75, -2.3],
  hips: [6, -14],
  back: [4, 6],
  armL: [-10, 12, 28],
  armR: [12, 12, 36],
  legL: [20, 5, 18, -4],
  legR: [-8, 6, 14, 0],
};
const TAKING_BREATH: Stance = { ...WAITING, back: [-2, 6], head: [8], armL: [-12, 16, 36], armR: [10, 16, 44] };

/** At a spot kick, to be idle is to wait at the start of the run-up. */
export const strikerIdle = new SkeletalClip('simpleIdle', keysOf([0, WAITING], [0.9, TAKING_BREATH], [1.8, WAITING]), {
  wrapMode: 'loop',
});

/** The foot meets the ball after 0.82 seconds; then time crawls for half a second, while the keeper may still react. */
export const slowStrike = new SkeletalClip(
  'simpleStrikeSlowTime',
  keysOf(
    [0, WAITING],
    [0.22, { ...PUSHING, at: [0.58, -1.85] }],
    [0.37, { ...otherSide(CARRYING), at: [0.4, -1.35] }],
    [0.52, { ...otherSide(PUSHING), at: [0.25, -0.95] }],
    [0.67, WINDING_UP],
    [0.82, STRIKING],
    [1.45, FOLLOWING_THROUGH],
    [1.72, { ...otherSide(LANDING), at: [0.14, 0.25] }],
    [2, { ...BREATHING, at: [0.14, 0.5] }],
    [2.4, { ...STANDING, at: [0.14, 0.52] }],
  ),
);

const UPRIGHT: Stance = {
  ...READY,
  armL: [30, 40, 44],
  armR: [30, 40, 44],
  legL: [40, 15, 40, -20],
  legR: [40, 15, 40, -20],
};

/** He bobs on his line. */
export const keeperIdle = new SkeletalClip('simpleIdle', keysOf([0, READY], [0.45, UPRIGHT], [0.9, READY]), {
  wrapMode: 'loop',
});
