/*
 * Defines the footballer's bones and the convention for left and right that poses and stances rely
 * on. Each limb is described once and mirrored through signOf.
 */
import { type Bone, Skeleton } from '#engine/3d/Skeleton';
import { Vec3 } from '#engine/math/Vec3';

export type Side = 'L' | 'R';
export const SIDES = ['L', 'R'] as const;

/** He faces +z, so his left is +x. */
export const signOf = (side: Side): number => (side === 'L' ? 1 : -1);

function limbs(side: Side): Bone[] {
  // The measures are positions in the whole model, not offsets from the parent: the forearm joint
  // is at 1.13, below the arm's 1.385. Only x changes sign with the side.
  const joint = (x: number, y: number) => new Vec3(signOf(side) * x, y);
  return [
    { name: `arm${side}`, parent: 'chest', joint: joint(0.215, 1.385) },
    { name: `forearm${side}`, parent: `arm${side}`, joint: joint(0.245, 1.13) },
    { name: `thigh${side}`, parent: 'hips', joint: joint(0.095, 0.88) },
    { name: `shin${side}`, parent: `thigh${side}`, joint: joint(0.1, 0.49) },
    { name: `foot${side}`, parent: `shin${side}`, joint: joint(0.1, 0.09) },
  ];
}

/** In metres; at rest he stands on the origin with his arms hanging. */
export const skeleton = new Skeleton([
  { name: 'hips', joint: new Vec3(0, 0.92) },
  { name: 'spine', parent: 'hips', joint: new Vec3(0, 1.02) },
  { name: 'chest', parent: 'spine', joint: new Vec3(0, 1.2) },
  { name: 'head', parent: 'chest', joint: new Vec3(0, 1.52) },
  ...SIDES.flatMap(limbs),
]);
