/*
 * Sets up a ball on the penalty spot, six targets hovering before the goal and a camera that flies
 * in. The table of targets feeds everything that concerns them: their nodes, the paths of the
 * clips that shuffle and beckon, and one strike clip of the ball for each. A target's name
 * therefore has to stay the same in the table and wherever clips are played by name.
 */
import { Scene3D } from '#engine/3d/Scene3D';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip, type NodeTracks } from '#engine/animation/AnimationClip';
import { BECKONING, beckoning } from '../../../animations/beckoning';
import { BALL_RADIUS, Ball, flight, LINE } from '../../../models/ball';
import { FacingGoal } from '../../../models/stadium/FacingGoal';
import { PENALTY_SPOT } from '../../../models/stadium/measures';
import { Bullseye } from './bullseye';
import { type CameraPose, CameraRig, cameraClip } from './cameraRig';

/**
 * The columns stand at x -2.2, 0 and 2.2, the rows at heights 2.04 and 0.7.
 */
const [SIDE, TOP, BOTTOM] = [2.2, 2.04, 0.7];
/** How far before the goal the targets hover. */
const BEFORE = 1.2;

/**
 * The name is a suffix: `TopMid` gives the node `AimTopMid` and the ball's clip `dailyTopMid`.
 */
type Target = readonly [name: string, x: number, y: number];

/** In the order of the window's targets. */
const TARGETS: readonly Target[] = [
  ['TopMid', 0, TOP],
  ['BotMid', 0, BOTTOM],
  ['TopLeft', -SIDE, TOP],
  ['BotLeft', -SIDE, BOTTOM],
  ['TopRight', SIDE, TOP],
  ['BotRight', SIDE, BOTTOM],
];

/** Into one stack, like cards. */
function mixing([, x, y]: Target, index: number): NodeTracks {
  // The targets share a small circle around x 0 and height 1.37, a sixth of a turn apart. Each
  // lies 0.12 before the one of the index below it, a little more than a target's thickness of
  // 0.1, so they pass without cutting into one another.
  const stacked = (turn: number) => {
    const around = (turn + index / TARGETS.length) * 2 * Math.PI;
    return [0.22 * Math.cos(around), (TOP + BOTTOM) / 2 + 0.22 * Math.sin(around), 0.12 * index] as const;
  };
  // Eight steps of a sixteenth of a second, each a fifth of a turn: the last comes at 0.83
  // seconds, after 1.6 turns.
  const whirl = [1, 2, 3, 4, 5, 6, 7, 8].map((step) => [0.33 + step / 16, stacked(step / 5)] as const);
  return { position: [[0, [x, y, 0]], [0.33, stacked(0), 'backIn'], ...whirl, [1.17, [x, y, 0], 'backOut']] };
}

const mix = new AnimationClip('Aim_mix', {
  paths: Object.fromEntries(TARGETS.map((target, index) => [`Aim${target[0]}`, mixing(target, index)])),
});

/**
 * The first argument runs from left to right: 0 for the left column, 0.5 for the middle and 1 for
 * the right.
 */
const beckon = new AnimationClip('Aim_beckon', {
  ...BECKONING,
  paths: Object.fromEntries(
    TARGETS.map(([name, x]) => [`Aim${name}`, { scale: beckoning((x + SIDE) / (2 * SIDE), 1, 1.1) }]),
  ),
});

/**
 * Keys are seconds, x, height and z, relative to the spot. After the first key each one is on the
 * ground, and both the times and the distances between them shrink until the ball rests at zero.
 */
const bouncingIn = flight(
  'dailyIntro',
  [0, -2.6, 1.3, 2.6],
  [0.5, -1.3, 0, 1.3],
  [0.98, -0.45, 0, 0.45],
  [1.3, -0.13, 0, 0.13],
  [1.52, -0.03, 0, 0.03],
  [1.67, 0, 0, 0],
);

/** Through the target, which breaks at 0.4 seconds, and into the net. */
const strikeAt = ([name, x, y]: Target) =>
  flight(
    `daily${name}`,
    [0.4, x, y - BALL_RADIUS, LINE + BEFORE],
    [0.58, x * 1.2, y * 0.85, LINE - 1.65],
    [1.1, x * 1.2, 0, LINE - 1.3],
    [1.36, x * 1.2, 0, LINE - 1.15],
    [1.5, x * 1.2, 0, LINE - 1.1],
  );

/**
 * Both the rig's resting pose and the end of the intro, so the picture does not jump when the clip
 * is over.
 */
const AIMING: CameraPose = { aim: [0, 0, 3.8], above: 9, distance: 16.9 };

const intro = cameraClip(
  'CameraIntro',
  [
    [0, { aim: [0, 5, 0], around: -22, above: 8, distance: 40 }],
    [1, AIMING, 'cubicOut'],
  ],
  { events: [[0.667, 'ballAnimation']] },
);

/**
 * The ball starts at opacity 0 and stays unseen until something raises it. The z of `Targets` is
 * the same `BEFORE` that the strikes add to `LINE`, so ball and target meet.
 */
export default (
  <FacingGoal>
    <Scene3D />
    <Ball z={PENALTY_SPOT} opacity={0} moreClips={[bouncingIn, ...TARGETS.map(strikeAt)]} />
    <node name="Targets" z={BEFORE}>
      <Animation clips={[mix, beckon]} />
      {TARGETS.map(([name, x, y]) => (
        <Bullseye name={`Aim${name}`} x={x} y={y} />
      ))}
    </node>
    <CameraRig fov={40} pose={AIMING} clips={[intro]} />
  </FacingGoal>
);
