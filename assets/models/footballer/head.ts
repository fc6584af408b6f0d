import type { MeshBuilder } from '#engine/3d/MeshBuilder';
import { lerp } from '#engine/math/scalar';
import { Vec3 } from '#engine/math/Vec3';
import { skin } from './paints';
import { type Ring, tube } from './tube';

export const HEAD = 'head';

const SKULL: Ring[] = [
  [1.515, 0, 0.045, 0, 0, HEAD],
  [1.525, 0, 0.04, 0.055, 0.06, HEAD],
  [1.565, 0, 0.02, 0.1, 0.105, HEAD],
  [1.62, 0, 0.01, 0.121, 0.125, HEAD],
  [1.68, 0, 0.005, 0.127, 0.132, HEAD],
  [1.74, 0, 0.005, 0.122, 0.128, HEAD],
  [1.79, 0, 0.005, 0.085, 0.09, HEAD],
  [1.8, 0, 0.005, 0, 0, HEAD],
];

const NECK: Ring[] = [
  [1.44, 0, 0, 0.06, 0.058, 'chest'],
  [1.58, 0, 0, 0.055, 0.056, HEAD],
];

/** The point of the skull in a direction, in radians from the front, and at a height; lifted off it a little. */
export function onSkull(around: number, height: number, lift: number): Vec3 {
  const above = SKULL.findIndex(([y]) => y > height);
  const [from, to] = SKULL.slice(above - 1);
  const share = (height - from[0]) / (to[0] - from[0]);
  const [z, halfWidth, halfDepth] = ([2, 3, 4] as const).map((part) => lerp(from[part], to[part], share));
  return new Vec3((halfWidth + lift) * Math.sin(around), height, z + (halfDepth + lift) * Math.cos(around));
}

/** Without hair and features, which are a mesh of their own for everybody. */
export function addHead(builder: MeshBuilder): void {
  const bone = HEAD;
  builder.sheet(tube(NECK), skin('#e8c8a8'));
  builder.sheet(tube(SKULL, { sides: 16 }), skin());
  builder.ellipsoid(new Vec3(0, 1.632, 0.134), new Vec3(0.019, 0.022, 0.02), { ...skin('#f7d4b4'), bone }, 8);
  for (const sign of [1, -1]) {
    builder.ellipsoid(new Vec3(sign * 0.126, 1.655), new Vec3(0.016, 0.032, 0.022), { ...skin(), bone }, 8);
  }
}
