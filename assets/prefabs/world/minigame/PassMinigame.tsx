import { Camera } from '#engine/3d/Camera';
import { Scene3D } from '#engine/3d/Scene3D';
import { Goal } from '../../../models/goal';
import { PITCH_LENGTH } from '../../../models/stadium/measures';
import { Bowl, Pitch, Sky } from '../../../models/stadium/pieces';
import { PassBall } from './pass/passBall';
import { TeamMates } from './pass/teamMates';
import { VIEW } from './pass/view';

const STANDS_DEPTH = 288;
/** The stadium is drawn out, so that the stages of a game never reach its end. */
const STRETCH = { scaleX: 1.5, scaleY: 1.9, scaleZ: 2.6 };
const TO_STANDS = 58 * STRETCH.scaleZ;
const CENTER_SPOT = STANDS_DEPTH - TO_STANDS;

export default (
  <node name="PassMinigame">
    <Scene3D />
    <Sky />
    <node name="Content">
      <Pitch z={CENTER_SPOT} {...STRETCH} />
      <Goal z={CENTER_SPOT + (PITCH_LENGTH / 2) * STRETCH.scaleZ} angleY={180} scaleX={1.5} scaleY={1.5} />
    </node>
    <node name="StadiumBack" z={STANDS_DEPTH}>
      <Bowl z={-TO_STANDS} {...STRETCH} />
    </node>
    <TeamMates />
    {/* In the air before the camera, where it seems to lie on the grass and has room to sink out of sight. */}
    <PassBall y={3} z={5} />
    <node name="CameraContainer" y={7} {...VIEW}>
      <node name="Camera">
        <Camera fov={60} />
      </node>
    </node>
  </node>
);
