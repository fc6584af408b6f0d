/** The stadium's meshes as nodes, around the centre spot. */
import { Material3D } from '#engine/3d/Material3D';
import type { Mesh } from '#engine/3d/Mesh';
import { MeshRenderer } from '#engine/3d/MeshRenderer';
import { Texture } from '#engine/assets/Texture';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { asset } from '#engine/prefab/refs';
import { floodlights, glare, glow, sky } from './lights';
import { grass, pitch } from './pitch';
import { boards, crowd, stands } from './stands';

/**
 * Shared by the pieces that name no material, such as the stands, whose colours are held in the
 * corners of their mesh.
 */
const painted = new Material3D({}, { unlit: true });
/**
 * Makes a new material on each call, so boards and crowd each get their own, with the picture at
 * the given path. Unlit, like the painted one: brightness comes from the picture and the mesh
 * colours alone.
 */
const pictured = (path: string) => new Material3D({ diffuseTexture: asset(path, Texture) }, { unlit: true });

/**
 * Keeps mesh and material for the renderer and hands all other props to the node, so a piece can
 * be named and placed like a plain node.
 */
const Piece = ({ mesh, material = painted, ...node }: NodeProps & { mesh: Mesh; material?: Material3D }) => (
  <node {...node}>
    <MeshRenderer mesh={mesh} material={material} />
  </node>
);

/**
 * The caller's props come last and win over the name given here.
 */
export const Pitch = (node: NodeProps) => <Piece name="Pitch" mesh={pitch} material={grass} {...node} />;

export const Sky = (node: NodeProps) => <Piece name="Sky" mesh={sky} {...node} />;

/** All that stands around the pitch. */
export const Bowl = (node: NodeProps) => (
  <node name="Bowl" {...node}>
    <Piece name="Boards" mesh={boards} material={pictured('textures/stadium/Boards')} />
    <Piece name="Crowd" mesh={crowd} material={pictured('textures/stadium/Crowd')} />
    <Piece name="Stands" mesh={stands} />
    <Piece name="Floodlights" mesh={floodlights} />
    <Piece name="Glare" mesh={glare} material={glow} />
  </node>
);
