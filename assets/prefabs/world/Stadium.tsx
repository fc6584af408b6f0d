import { Scene3D } from '#engine/3d/Scene3D';
import { Goal } from '../../models/goal';
import { FacingGoal } from '../../models/stadium/FacingGoal';
import { PITCH_LENGTH } from '../../models/stadium/measures';
import { Bowl, Pitch, Sky } from '../../models/stadium/pieces';

/** Scenery without a camera: the scene that is played in it brings one. */
export default (
  <node name="Stadium">
    <Scene3D />
    <FacingGoal name="ObjectsGRP">
      <Pitch z={PITCH_LENGTH / 2} />
      <Bowl z={PITCH_LENGTH / 2} />
      <Sky z={PITCH_LENGTH / 2} />
      <Goal name="GatesRight" />
      <Goal name="GatesLeft" z={PITCH_LENGTH} angleY={180} />
    </FacingGoal>
  </node>
);
