/*
 * Films the duel from the intro through the slow-out to one clip for each outcome, and tells by
 * events when the ball is struck. The clips hand over to one another at shared poses: the intro
 * ends where the slow-out begins, and the slow-out ends where the outcomes begin. Changing such a
 * pose in one place only would make the picture jump. Times in the outcomes run on the same clock
 * as the ball's clips.
 */
import type { KeyData } from '#engine/animation/Track';
import { frame } from '../../../../animations/frame';
import { type CameraPose, cameraClip } from '../cameraRig';
import { TOUCHES } from './ballClips';
import { GOAL_DISTANCE, INTRO, KICK, SLOW_MOTION, SLOW_OUT } from './moves';

/**
 * The length of the outcomes other than the blocked shot.
 */
const OUTCOME = frame(118);
/**
 * Longer than the rest, as the ball's own clip for a blocked shot lasts 3 seconds.
 */
const BLOCKED_SHOT = frame(194);

/** From the ball in the net to the man who has put it there. */
const CUT = 1.3;

/**
 * Also the pose in which the rig waits in the scene, so the intro starts without a jump.
 */
export const OPENING: CameraPose = { aim: [-0.2, 0.9, 12.5], distance: 4.6, around: 140, above: 4 };
/** Looks over the players' heads, so that they stand below the cards. */
const HELD: CameraPose = { aim: [0, 2.9, 0], distance: 10, around: 16, above: 7 };
/**
 * The slow-out ends here and each outcome starts here.
 */
const BEHIND: CameraPose = { aim: [0, 0.8, -0.8], distance: 7, around: 10, above: 14 };

/**
 * Turns times into `ballPlayer` events, which the rig passes on as node events.
 */
const kicks = (...times: number[]) => ({ events: times.map((seconds) => [seconds, 'ballPlayer'] as const) });

/**
 * Adds the common beginning: the pose behind the player, and an event for his kick. `CameraPass`
 * thus fires at 0.1 for the kick and at 0.95 for the team-mate's touch.
 */
const outcome = (name: string, touches: number[], ...keys: KeyData<CameraPose>[]) =>
  cameraClip(name, [[0, BEHIND], ...keys], kicks(KICK, ...touches));

/**
 * In `CameraShot` two keys share the time `CUT`: the first finishes the look at the net, the
 * second starts at the scorer, and with no time between them the picture cuts instead of gliding.
 * Their order matters. The ball is in the net at 0.8, half a second before the cut.
 */
export const cameraClips = [
  cameraClip(
    'CameraIntro',
    [
      [0, OPENING],
      [SLOW_MOTION, { aim: [0, 1.1, 2.2], distance: 6, around: 26, above: 9 }],
      [INTRO, HELD, 'quadOut'],
    ],
    kicks(...TOUCHES.intro),
  ),
  cameraClip('CameraSlowout', [
    [0, HELD],
    [SLOW_OUT, BEHIND, 'sineInOut'],
  ]),
  outcome('CameraDribble', [], [OUTCOME, { aim: [1.4, 0.5, -6.2], distance: 5.4, around: 18, above: 10 }, 'sineInOut']),
  outcome(
    'CameraDribbleDef',
    [TOUCHES.dribble],
    [OUTCOME, { aim: [0.8, 0.5, -1.7], distance: 6.2, around: 4, above: 11 }, 'sineInOut'],
  ),
  outcome(
    'CameraPass',
    [TOUCHES.assist],
    [0.8, { aim: [-3.1, 0.5, -4.6], distance: 10, around: 8, above: 16 }, 'sineIn'],
    [OUTCOME, { aim: [-3.2, 0.6, -8.6], distance: 5.4, around: -26, above: 10 }, 'quadOut'],
  ),
  outcome(
    'CameraPassDef',
    [TOUCHES.pass],
    [OUTCOME, { aim: [-0.8, 0.6, -1.2], distance: 5.6, around: -8, above: 10 }, 'sineInOut'],
  ),
  outcome(
    'CameraShot',
    [],
    // It swings out past the two players, and is at the goal in time for the ball.
    [0.42, { aim: [-1.3, 0.9, -7.5], distance: 9, around: -8, above: 17 }, 'quadIn'],
    [0.95, { aim: [-2.4, 1, -GOAL_DISTANCE], distance: 7.5, around: 4, above: 9 }, 'quadOut'],
    [CUT, { aim: [-2.4, 0.7, -0.4 - GOAL_DISTANCE], distance: 6.6, around: 10, above: 9 }, 'sineInOut'],
    [CUT, { aim: [-0.1, 0.8, 0.2], distance: 6, around: 14, above: 7 }],
    [OUTCOME, { aim: [-0.3, 0.6, 3.1], distance: 5.1, around: 15, above: 8 }, 'sineOut'],
  ),
  outcome(
    'CameraShotDef',
    [TOUCHES.shot],
    [BLOCKED_SHOT, { aim: [0.05, 0.6, -1.1], distance: 5.6, around: 26, above: 10 }, 'sineInOut'],
  ),
];
