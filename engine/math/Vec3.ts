/*
 * Vector arithmetic in which each operation returns a new vector, so constants such as `ZERO` can
 * be shared freely. Operands may be plain points, and a missing z counts as 0.
 */
import type { Point } from './geometry';
import { lerp } from './scalar';

/** An immutable vector. In 2D, z stays 0. */
export class Vec3 {
  static readonly ZERO = new Vec3();
  static readonly ONE = new Vec3(1, 1, 1);

  constructor(
    readonly x = 0,
    readonly y = 0,
    readonly z = 0,
  ) {}

  static from({ x, y, z }: Point): Vec3 {
    // An undefined z falls back to the constructor's default of 0.
    return new Vec3(x, y, z);
  }

  get length(): number {
    return Math.hypot(this.x, this.y, this.z);
  }

  add({ x, y, z = 0 }: Point): Vec3 {
    return new Vec3(this.x + x, this.y + y, this.z + z);
  }

  sub({ x, y, z = 0 }: Point): Vec3 {
    return new Vec3(this.x - x, this.y - y, this.z - z);
  }

  scale(factor: number): Vec3 {
    return new Vec3(this.x * factor, this.y * factor, this.z * factor);
  }

  dot({ x, y, z = 0 }: Point): number {
    return this.x * x + this.y * y + this.z * z;
  }

  cross({ x, y, z = 0 }: Point): Vec3 {
    // The order matters: x cross y gives (0, 0, 1), while y cross x gives (0, 0, -1).
    return new Vec3(this.y * z - this.z * y, this.z * x - this.x * z, this.x * y - this.y * x);
  }

  /** The zero vector stays zero. */
  normalize(): Vec3 {
    // Dividing by a length of 0 would turn every coordinate into NaN.
    return this.scale(1 / (this.length || 1));
  }

  distanceTo(other: Point): number {
    return this.sub(other).length;
  }

  lerp({ x, y, z = 0 }: Point, t: number): Vec3 {
    return new Vec3(lerp(this.x, x, t), lerp(this.y, y, t), lerp(this.z, z, t));
  }
}
