/*
 * Turns a distance into a point, measured in the origin's units because the direction is
 * normalized.
 */
import type { Vec3 } from './Vec3';

export class Ray {
  /** Of length 1. */
  readonly direction: Vec3;

  constructor(
    readonly origin: Vec3,
    direction: Vec3,
  ) {
    this.direction = direction.normalize();
  }

  pointAt(distance: number): Vec3 {
    return this.origin.add(this.direction.scale(distance));
  }
}
