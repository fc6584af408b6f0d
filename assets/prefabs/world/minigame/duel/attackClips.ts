import { FOLLOWING_THROUGH, STANDING, STRIDE, STRIKING, WINDING_UP } from '../../../../models/footballer/clips';
import { acting, INTRO, type Key, KICK, pose, running, SLOW_MOTION, SLOW_OUT, TO_GOAL } from './moves';

const approach = running(0, [0, -0.3, 12.9], [SLOW_MOTION, -0.2, 3], [INTRO, -0.2, 1.9]);
const windUp = (seconds: number) => pose([seconds, -0.1, 0.58], WINDING_UP, TO_GOAL);
const touch: Key[] = [windUp(0), pose([KICK, -0.12, 0.32], STRIKING, TO_GOAL)];

/** He plays the ball, runs out, and looks after it. */
const kick = (name: string, heading: number, length: number) =>
  acting(
    name,
    ...touch,
    pose([0.28, -0.14, 0.06], FOLLOWING_THROUGH, heading),
    pose([0.55, -0.16, -0.3], STRIDE[3], heading),
    pose([0.9, -0.18, -0.55], STANDING, heading),
    pose([length, -0.18, -0.57], STANDING, heading),
  );

/** The same whether he wins or loses. */
export const playerClips = [
  acting('duelIntro', ...approach),
  acting(
    'duelSlowout',
    pose([0, -0.2, 1.9], STRIDE[2], TO_GOAL),
    pose([0.38, -0.17, 1.4], STRIDE[4], TO_GOAL),
    pose([0.62, -0.14, 0.95], STRIDE[5], TO_GOAL),
    windUp(SLOW_OUT),
  ),
  acting(
    'duelDribble',
    ...touch,
    ...running(3, [0.22, 0.15, -0.15], [0.72, 1.75, -2.1], [1.15, 1.8, -4.3], [1.75, 1.1, -6.9]),
    pose([2.1, 1, -7.4], STANDING, TO_GOAL),
  ),
  kick('duelShot', TO_GOAL, 1.9),
  kick('duelPass', TO_GOAL + 30, 1.9),
];

/** From the slow-out on: he runs in on the left and takes the pass along. */
export const assistantClips = [
  acting(
    'duelPassAssist',
    ...running(0, [0, -5.4, 1.6], [SLOW_OUT, -4.9, -1.2], [SLOW_OUT + 0.95, -4.2, -5.6], [SLOW_OUT + 1.55, -3.7, -8.2]),
    pose([SLOW_OUT + 1.9, -3.6, -8.7], STANDING, TO_GOAL),
  ),
];
