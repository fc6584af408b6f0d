/*
 * Moves the ball through the duel, in step with the feet that meet it. Rolling clips take seconds,
 * x and z; flights take a height between x and z. The intro leaves the ball at z 0.7, the slow-out
 * brings it to the origin, and each attack starts from there. The touch times are also read by the
 * camera clips, which turn them into events.
 */
import { flight } from '../../../../models/ball';
import { GOAL_DISTANCE, INTRO, KICK, rolling, SLOW_MOTION, SLOW_OUT } from './moves';

/**
 * A key for flights only: the ball lies at the origin until the foot meets it.
 */
const AT_FOOT = [KICK, 0, 0, 0] as const;
/**
 * 1.7 metres behind the goal line, at z -19.7.
 */
const NET = -GOAL_DISTANCE - 1.7;

/** When the player pushes the ball on during the intro, when the defender gets to it, and when the team-mate does. */
export const TOUCHES = { intro: [0.66, 1.32], dribble: 0.42, shot: 0.24, pass: 0.42, assist: 0.95 };

/**
 * In the clips that end in `DefWin` the ball turns at the defender's touch and comes back toward
 * +z: a blocked shot is met at z -2.3 and comes to rest at -1.15.
 */
export const ballClips = [
  rolling(
    'duelIntro',
    [0, -0.15, 12.2],
    [0.3, -0.1, 10],
    [TOUCHES.intro[0], -0.12, 9],
    [0.96, -0.08, 6.7],
    [TOUCHES.intro[1], -0.08, 5.7],
    [1.62, -0.04, 3.2],
    [SLOW_MOTION, 0, 1.6],
    [INTRO, 0, 0.7],
  ),
  rolling('duelSlowOut', [0, 0, 0.7], [SLOW_OUT, 0, 0]),
  rolling(
    'duelDribble',
    [0, 0, 0],
    [KICK, 0, 0],
    [0.42, 1.25, -1.9],
    [0.75, 1.95, -2.9],
    [1.15, 1.85, -5.1],
    [1.6, 1.75, -6.6],
    [1.95, 1.7, -7],
  ),
  flight(
    'duelDribbleDefWin',
    AT_FOOT,
    [TOUCHES.dribble, 1.15, 0, -1.75],
    [0.9, 0.25, 0, -0.95],
    [1.2, 0.05, 0, -0.8],
    [1.35, -0.05, 0, -0.75],
  ),
  flight(
    'duelShot',
    AT_FOOT,
    [0.8, -2.7, 1.7, NET],
    [1.35, -2.6, 0, NET + 0.5],
    [1.75, -2.5, 0, NET + 0.8],
    [1.95, -2.48, 0, NET + 0.9],
  ),
  flight(
    'duelShotDefWin',
    AT_FOOT,
    [TOUCHES.shot, 0, 1.25, -2.3],
    [1.4, 1.3, 0, -1.6],
    [2.2, 1.9, 0, -1.3],
    [2.7, 2.15, 0, -1.2],
    [3, 2.25, 0, -1.15],
  ),
  rolling(
    'duelPass',
    [0, 0, 0],
    [KICK, 0, 0],
    [0.3, -1.25, -1.8],
    [TOUCHES.assist, -4, -6.1],
    [1.45, -3.85, -8.7],
    [1.9, -3.85, -9.4],
  ),
  flight(
    'duelPassDefWin',
    AT_FOOT,
    [TOUCHES.pass, -1.6, 0, -2.2],
    [1.1, -2.4, 0, -1.1],
    [1.55, -2.75, 0, -0.6],
    [1.8, -2.9, 0, -0.4],
    [1.92, -2.93, 0, -0.35],
  ),
];
