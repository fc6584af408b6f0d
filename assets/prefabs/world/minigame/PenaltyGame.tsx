import { Scene3D } from '#engine/3d/Scene3D';
import { Ball, flight, LINE } from '../../../models/ball';
import { Goal } from '../../../models/goal';
import { PENALTY_SPOT } from '../../../models/stadium/measures';
import { type CameraPose, CameraRig, cameraClip } from './cameraRig';
import { physicBall, physicsContent } from './penalty/physics';
import { saveSectors } from './penalty/saveSectors';
import { ballSaves, keeperSaves } from './penalty/saves';
import { Goalkeeper, OVER_THE_SHOULDER, Striker } from './spotKick';

const { fov, before, above, distance } = OVER_THE_SHOULDER;
const STRIKING: CameraPose = { aim: [0, 0, -before], around: 180, above, distance };
/** From over the first rows: looking any further down would show them on a tall screen. */
const KEEPING: CameraPose = { aim: [0, 3.2, -1.6], above: 10.5, distance: 13.1 };

const strikerIntro = cameraClip('introAnimation', [
  [0, { aim: [0.3, 0.9, -PENALTY_SPOT - 1], around: 125, above: 6, distance: 7.5 }],
  [1.5, STRIKING, 'cubicInOut'],
]);

const keeperIntro = cameraClip('introGatesAnimation', [
  [0, { aim: [0, 2, -2], around: 45, above: 16, distance: 12 }],
  [1.5, KEEPING, 'cubicInOut'],
]);

const dropping = flight(
  'penaltyAppear',
  [0, 0, 1.3, 0],
  [0.45, 0, 0, 0],
  [0.9, 0, 0, 0],
  [1.18, 0, 0, 0],
  [1.33, 0, 0, 0],
);
/** Over the bar, and into the crowd. */
const missing = flight('simpleMissBar', [0.4, 0, 3, LINE], [0.95, 0, 5.3, LINE - 13.5], [1.5, 0, 4, LINE - 15]);

/**
 * The game tweens the x of the keeper and the balls as the world has it, so nothing above them is turned: each model
 * is turned by itself. The goal is mirrored instead, which leaves the bulges of its net at +x.
 */
export default (
  <node>
    <Scene3D />
    <Goal scaleZ={-1} />
    <Goalkeeper angleY={180} moreClips={keeperSaves} />
    <Striker z={-PENALTY_SPOT} />
    <node name="Ball" z={-PENALTY_SPOT}>
      <Ball name="AnimatedBall" angleY={180} moreClips={[dropping, missing, ...ballSaves]} />
      {physicBall}
    </node>
    {saveSectors}
    {physicsContent}
    <CameraRig fov={fov} pose={STRIKING} clips={[strikerIntro, keeperIntro]} />
  </node>
);
