import { type Binding, shares, type Vertex } from '#engine/3d/MeshBuilder';
import { Vec3 } from '#engine/math/Vec3';

/** A level cut through a part of the body: its height, its middle, its half width and half depth, and its bone. */
export type Ring = readonly [y: number, x: number, z: number, halfWidth: number, halfDepth: number, bone: Binding];

interface TubeOptions {
  /** -1 gives the part of the other side. */
  readonly sign?: number;
  /** The stretch of the way round, in turns from the front. */
  readonly from?: number;
  readonly to?: number;
  readonly sides?: number;
}

/** The rows of a sheet over rings that are listed from the bottom up. */
export function tube(rings: readonly Ring[], options: TubeOptions = {}): Vertex[][] {
  const { sign = 1, from = -0.5, to = 0.5, sides = 10 } = options;
  return rings.map(([y, x, z, halfWidth, halfDepth, bone]) =>
    shares(sides).map((share) => {
      const around = 2 * Math.PI * (from + (to - from) * share);
      return { at: new Vec3(sign * x + halfWidth * Math.sin(around), y, z + halfDepth * Math.cos(around)), bone };
    }),
  );
}
