import type { Material3D } from '#engine/3d/Material3D';
import type { Mesh } from '#engine/3d/Mesh';
import { SkinnedMeshRenderer } from '#engine/3d/SkinnedMeshRenderer';

interface MeshPairProps {
  names: readonly [normal: string, mirrored: string];
  mesh: Mesh;
  mirroredMesh?: Mesh;
  material: Material3D;
  castsShadow?: boolean;
}

/** A skinned mesh, and hidden beside it the one that is shown instead while the model is mirrored. */
export const MeshPair = ({ names, mesh, mirroredMesh = mesh, ...settings }: MeshPairProps) =>
  [mesh, mirroredMesh].map((mesh, index) => (
    <node name={names[index]} active={index === 0}>
      <SkinnedMeshRenderer mesh={mesh} {...settings} />
    </node>
  ));
