/*
 * Converts between the Euler angles of a Transform, in degrees, and the quaternions that Rapier
 * uses.
 */
import { DEGREES_TO_RADIANS } from '../math/scalar';
import { Transform } from '../math/Transform';
import { Vec3 } from '../math/Vec3';

type Quaternion = Readonly<Record<'x' | 'y' | 'z' | 'w', number>>;

export function quaternionOf(transform: Transform): Quaternion {
  // A quaternion holds half the angle: 90 degrees about y gives 0.707 for both y and w. The
  // products below turn about x first, then z, then y.
  const { x, y, z } = transform.eulerAngles.scale(DEGREES_TO_RADIANS / 2);
  const [sx, cx, sy, cy, sz, cz] = [Math.sin(x), Math.cos(x), Math.sin(y), Math.cos(y), Math.sin(z), Math.cos(z)];
  return {
    x: sx * cy * cz + cx * sy * sz,
    y: cx * sy * cz + sx * cy * sz,
    z: cx * cy * sz - sx * sy * cz,
    w: cx * cy * cz - sx * sy * sz,
  };
}

/**
 * Expects a quaternion of length 1. The first three vectors are where the axes end up, without
 * scale.
 */
export function transformOf({ x, y, z, w }: Quaternion, origin: Vec3): Transform {
  return new Transform(
    new Vec3(1 - 2 * (y * y + z * z), 2 * (x * y + z * w), 2 * (x * z - y * w)),
    new Vec3(2 * (x * y - z * w), 1 - 2 * (x * x + z * z), 2 * (y * z + x * w)),
    new Vec3(2 * (x * z + y * w), 2 * (y * z - x * w), 1 - 2 * (x * x + y * y)),
    origin,
  );
}
