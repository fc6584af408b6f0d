/*
 * Sets up a shot at the goal, with the keeper at the origin, striker and ball on the penalty spot,
 * and a camera that looks at the keeper before it settles behind the ball.
 */
import { Scene3D } from '#engine/3d/Scene3D';
import { Ball } from '../../../models/ball';
import { FacingGoal } from '../../../models/stadium/FacingGoal';
import { PENALTY_SPOT } from '../../../models/stadium/measures';
import { type CameraPose, CameraRig, cameraClip } from './cameraRig';
import { Goalkeeper, OVER_THE_SHOULDER, Striker } from './spotKick';

/**
 * `PenaltyGame` frames its striker with these values too, so a change shows in both scenes.
 */
const { fov, before, above, distance } = OVER_THE_SHOULDER;
const AIMING: CameraPose = { aim: [0, 0, before], above, distance };

/** A look at the opponent, and back behind the ball while the window's targets fade in. */
const intro = cameraClip('introAnimation', [
  [0, { aim: [0, 1.15, 0], around: 26, above: 1, distance: 5.2 }],
  [0.75, { aim: [0, 1.15, 0], around: 12, above: 4, distance: 5.8 }],
  [1.6, AIMING, 'cubicInOut'],
]);

/**
 * The rig rests at `AIMING`, where the intro ends.
 */
export default (
  <FacingGoal>
    <Scene3D />
    <Goalkeeper />
    <Striker z={PENALTY_SPOT} angleY={180} />
    <Ball z={PENALTY_SPOT} />
    <CameraRig fov={fov} pose={AIMING} clips={[intro]} />
  </FacingGoal>
);
