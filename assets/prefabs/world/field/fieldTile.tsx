import { MeshRenderer } from '#engine/3d/MeshRenderer';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { PITCH_LENGTH } from '../../../models/stadium/measures';
import { grass, turf } from '../../../models/stadium/pitch';

/** Five tiles in a row make a pitch. */
export const TILE_LENGTH = PITCH_LENGTH / 5;

/** The strip of the pitch that lies `place` tiles from the middle one, around its own node. */
export const FieldTile = ({ place, children, ...node }: NodeProps & { place: number }) => (
  <node {...node}>
    <node name="Grass" z={-place * TILE_LENGTH}>
      <MeshRenderer mesh={turf(place * TILE_LENGTH, TILE_LENGTH)} material={grass} />
    </node>
    {children}
  </node>
);
