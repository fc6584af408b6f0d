/*
 * Holds the footballer's stances and strings them into his clips for idling, running, shooting,
 * celebrating and keeping goal. `keysOf` takes pairs of seconds and stance and gives the keys of a
 * SkeletalClip. Stances are shared between clips and built from one another, so a change to one
 * can show in several. Being constants, they must stand above whatever uses them.
 */
import { SkeletalClip } from '#engine/3d/SkeletalClip';
import { even, keysOf, otherSide, type Stance } from './stance';

export const STANDING = even([-4, 9, 18], [5, 5, 8, -3]);
export const BREATHING = even([-1, 12, 26], [10, 5, 18, -8], { back: [3], head: [-3] });

/**
 * Ends on the stance it began with, so the loop closes without a jump; the looping clips below do
 * the same.
 */
const idle = new SkeletalClip('simpleIdle', keysOf([0, STANDING], [1.1, BREATHING], [2.2, STANDING]), {
  wrapMode: 'loop',
});

// One step of a run, on the left foot.
export const LANDING: Stance = {
  hips: [8, -8],
  back: [6, 20],
  head: [-10, -11],
  armL: [-48, 12, 70],
  armR: [38, 8, 95],
  legL: [42, 0, 22, -8],
  legR: [-16, 1, 82, 28],
};
export const CARRYING: Stance = {
  hips: [10, 0, 3],
  back: [7, 2, -3],
  head: [-12],
  armL: [-10, 12, 85],
  armR: [0, 11, 88],
  legL: [22, -3, 42, -28],
  legR: [28, 3, 112, 24],
};
export const PUSHING: Stance = {
  air: 0.07,
  hips: [9, 9],
  back: [5, -22],
  head: [-10, 12],
  armL: [44, 8, 100],
  armR: [-54, 12, 76],
  legL: [-24, 0, 22, 32],
  legR: [66, 1, 78, 6],
};
const STEP = [LANDING, CARRYING, PUSHING];
/**
 * Three stances on the left foot, the same three on the right, then the first again: seven keys,
 * the last at 6 * 0.11 = 0.66 seconds.
 */
export const STRIDE = [...STEP, ...STEP.map(otherSide), LANDING];

/** On the spot; it suits about five metres a second. */
const run = new SkeletalClip('run', keysOf(...STRIDE.map((stance, index) => [index * 0.11, stance] as const)), {
  wrapMode: 'loop',
});

/**
 * `at` is the place on the ground, x and z. From here to the follow-through z goes from -0.58 to
 * -0.06, while x stays above 0 to bring the right leg, which hangs about 0.1 to the other side, in
 * line with the ball.
 */
export const WINDING_UP: Stance = {
  at: [0.1, -0.58],
  hips: [2, -20, -7],
  back: [-4, 14],
  head: [22, 6],
  armL: [30, 74, 22],
  armR: [-42, 26, 30],
  legL: [44, 6, 20, -18],
  legR: [-38, 10, 98, 36],
};
export const STRIKING: Stance = {
  at: [0.12, -0.32],
  hips: [-2, 6, -9],
  back: [16, -12, 4],
  head: [20],
  armL: [22, 62, 34],
  armR: [-18, 30, 24],
  legL: [26, 14, 36, -10],
  legR: [22, 2, 24, 52],
};
export const FOLLOWING_THROUGH: Stance = {
  at: [0.14, -0.06],
  air: 0.1,
  hips: [-12, 24, -6],
  back: [26, -34],
  head: [-4, 6],
  armL: [62, 14, 46],
  armR: [-46, 34, 20],
  legL: [-14, 6, 24, 36],
  legR: [78, -8, 8, 36],
};

/** A run-up and a shot with the right foot, which meets a ball on the model's origin after 0.63 seconds. */
const strike = new SkeletalClip(
  'simpleStrike',
  keysOf(
    [0, { ...CARRYING, at: [0.7, -2.2] }],
    [0.13, { ...PUSHING, at: [0.55, -1.8] }],
    [0.26, { ...otherSide(CARRYING), at: [0.4, -1.35] }],
    [0.39, { ...otherSide(PUSHING), at: [0.25, -0.95] }],
    [0.52, WINDING_UP],
    [0.63, STRIKING],
    [0.8, FOLLOWING_THROUGH],
    [1.05, { ...otherSide(LANDING), at: [0.14, 0.25] }],
    [1.3, { ...BREATHING, at: [0.14, 0.5] }],
    [1.7, { ...STANDING, at: [0.14, 0.52] }],
  ),
);

const CROUCHING = even([20, 16, 118], [52, 7, 78, -38], { hips: [12], back: [14], head: [-14] });
const CHEERING = even([168, -26, 10], [-2, 10, 26, 40], { air: 0.42, back: [-14], head: [-18] });
const TAKING_OFF = even([110, -8, 70], [4, 6, 8, 30], { back: [-4], head: [-10] });

/**
 * The take-off stance serves twice, on the way up and on the way down.
 */
const celebrate = new SkeletalClip(
  'celebrate',
  keysOf([0, CROUCHING], [0.18, TAKING_OFF], [0.42, CHEERING], [0.68, TAKING_OFF], [0.9, CROUCHING]),
  { wrapMode: 'loop' },
);

// The keeper dives to his left, +x; the mirrored model dives to the other side.
export const READY = even([34, 26, 50], [56, 15, 62, -26], { hips: [20], back: [10], head: [-26] });
export const SPRINGING: Stance = {
  at: [0.5, 0.1],
  hips: [12, 0, -26],
  back: [6, 0, -10],
  head: [-14],
  armL: [90, 14, 50],
  armR: [100, 0, 70],
  legL: [50, 34, 66, -20],
  legR: [8, 4, 12, 30],
};
/**
 * Reached at 0.42 seconds, when the ball's clip for a save at the side has its first touch. A
 * change of that time must be made in both.
 */
const FLYING: Stance = {
  at: [1.65, 0.25],
  air: 0.62,
  hips: [0, 0, -70],
  back: [-4, 0, -10],
  head: [-12],
  armL: [166, -4, 6],
  armR: [162, 14, 12],
  legL: [4, 0, 12, 40],
  legR: [30, 14, 56, 34],
};
/**
 * The left leg, not set here, stays as in flight; `air` has to go back to 0 or he would lie above
 * the ground.
 */
export const LYING: Stance = {
  ...FLYING,
  at: [2.25, 0.3],
  air: 0,
  hips: [0, 0, -88],
  back: [10, 0, 4],
  head: [0, 0, 16],
  armL: [140, 0, 24],
  armR: [120, 4, 40],
  legR: [16, 26, 40, 30],
};
export const RESTING: Stance = {
  ...LYING,
  at: [2.45, 0.3],
  armR: [76, -14, 56],
  legL: [24, 0, 44, 30],
  legR: [46, -8, 66, 20],
};

/** Up to the full stretch; the second clip brings him down. */
const dive = new SkeletalClip('simpleDeflectionSide1', keysOf([0, READY], [0.16, SPRINGING], [0.42, FLYING]));
/**
 * Begins on the stance that ends the dive, so the two join without a jump. The repeated last
 * stance holds him still for 0.3 seconds.
 */
const fall = new SkeletalClip(
  'simpleDeflectionSide2',
  keysOf([0, FLYING], [0.3, LYING], [0.6, RESTING], [0.9, RESTING]),
);

const BLOCKING = even([128, 6, 34], [14, 12, 22, 30], { at: [0, 0.15], air: 0.16, back: [4], head: [-10] });
/**
 * The block also falls at 0.42 seconds, to meet the ball of the clip with the same name.
 */
const block = new SkeletalClip(
  'simpleDeflectionCenter',
  keysOf([0, READY], [0.16, CROUCHING], [0.42, BLOCKING], [0.75, READY], [1.3, STANDING]),
);

/**
 * The clips are not exported singly, so a new one can be reached only through this list.
 */
export const clips = [idle, run, strike, celebrate, dive, fall, block];
