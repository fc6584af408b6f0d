/*
 * Puts the duel on stage: player, assistant, defender, ball and camera, each given its own list of
 * clips. The clips share one origin and one clock, so they fit only when started together.
 */
import { Scene3D } from '#engine/3d/Scene3D';
import { Ball } from '../../../models/ball';
import { Footballer } from '../../../models/footballer/index';
import { FacingGoal } from '../../../models/stadium/FacingGoal';
import { CameraRig } from './cameraRig';
import { assistantClips, playerClips } from './duel/attackClips';
import { ballClips } from './duel/ballClips';
import { cameraClips, OPENING } from './duel/cameraClips';
import { defenderClips } from './duel/defenderClips';
import { GOAL_DISTANCE } from './duel/moves';

/**
 * The shift by `GOAL_DISTANCE` puts the origin of the choreography 18 metres from the goal line.
 * The assistant is inactive at first and has to be activated before his clip can be seen.
 */
export default (
  <FacingGoal name="DuelMinigame" z={-GOAL_DISTANCE}>
    <Scene3D />
    <Footballer name="Player" moreClips={playerClips} />
    <Footballer name="Assistant" moreClips={assistantClips} active={false} />
    {/* No view starts his part of the intro. */}
    <Footballer
      name="Defender"
      moreClips={defenderClips}
      plays="duelIntro"
      colors={['#e8442e', '#ffffff', '#17224d']}
    />
    <Ball moreClips={ballClips} />
    <CameraRig fov={52} pose={OPENING} clips={cameraClips} />
  </FacingGoal>
);
