import { Material3D } from '#engine/3d/Material3D';
import type { Mesh } from '#engine/3d/Mesh';
import { MeshRenderer } from '#engine/3d/MeshRenderer';
import { Scene3D } from '#engine/3d/Scene3D';
import { Texture } from '#engine/assets/Texture';
import { asset } from '#engine/prefab/refs';
import { Goal } from '../../models/goal';
import { FacingGoal } from '../../models/stadium/FacingGoal';
import { floodlights, glare, glow, sky } from '../../models/stadium/lights';
import { PITCH_LENGTH } from '../../models/stadium/measures';
import { grass, pitch } from '../../models/stadium/pitch';
import { boards, crowd, stands } from '../../models/stadium/stands';

const painted = new Material3D({}, { unlit: true });
const pictured = (path: string) => new Material3D({ diffuseTexture: asset(path, Texture) }, { unlit: true });

const Piece = ({ name, mesh, material = painted }: { name: string; mesh: Mesh; material?: Material3D }) => (
  <node name={name} z={PITCH_LENGTH / 2}>
    <MeshRenderer mesh={mesh} material={material} />
  </node>
);

/** Scenery without a camera: the scene that is played in it brings one. */
export default (
  <node name="Stadium">
    <Scene3D />
    <FacingGoal name="ObjectsGRP">
      <Piece name="Pitch" mesh={pitch} material={grass} />
      <Piece name="Boards" mesh={boards} material={pictured('textures/world/Boards')} />
      <Piece name="Crowd" mesh={crowd} material={pictured('textures/world/Crowd')} />
      <Piece name="Stands" mesh={stands} />
      <Piece name="Floodlights" mesh={floodlights} />
      <Piece name="Glare" mesh={glare} material={glow} />
      <Piece name="Sky" mesh={sky} />
      <Goal name="GatesRight" />
      <Goal name="GatesLeft" z={PITCH_LENGTH} angleY={180} />
    </FacingGoal>
  </node>
);
