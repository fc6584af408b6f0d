import type { Point } from './geometry';
import { clamp, DEGREES_TO_RADIANS } from './scalar';
import { Vec3 } from './Vec3';

/** An immutable affine transform: where the three axes point, and where the origin lies. */
export class Transform {
  static readonly IDENTITY = new Transform(new Vec3(1, 0, 0), new Vec3(0, 1, 0), new Vec3(0, 0, 1), Vec3.ZERO);

  constructor(
    readonly xAxis: Vec3,
    readonly yAxis: Vec3,
    readonly zAxis: Vec3,
    readonly origin: Vec3,
  ) {}

  /** Scales, then turns (degrees; the intrinsic order is YZX: yaw, roll, pitch), then moves. */
  static compose(position: Vec3, euler: Vec3, scale: Vec3): Transform {
    const { x, y, z } = euler.scale(DEGREES_TO_RADIANS);
    const [sx, cx, sy, cy, sz, cz] = [Math.sin(x), Math.cos(x), Math.sin(y), Math.cos(y), Math.sin(z), Math.cos(z)];
    return new Transform(
      new Vec3(cy * cz, sz, -sy * cz).scale(scale.x),
      new Vec3(sx * sy - cx * cy * sz, cx * cz, cx * sy * sz + sx * cy).scale(scale.y),
      new Vec3(sx * cy * sz + cx * sy, -sx * cz, cx * cy - sx * sy * sz).scale(scale.z),
      position,
    );
  }

  /** The angles that `compose` would need for its turn. The roll stays within ±90. */
  get eulerAngles(): Vec3 {
    const { xAxis, yAxis, zAxis } = this.withoutScale();
    const roll = Math.asin(clamp(xAxis.y, -1, 1));
    // At a roll of ±90, pitch and yaw turn about the same axis; the yaw then takes it all.
    const locked = Math.abs(xAxis.y) > 1 - 1e-9;
    const pitch = locked ? 0 : Math.atan2(-zAxis.y, yAxis.y);
    const yaw = locked ? Math.atan2(zAxis.x, zAxis.z) : Math.atan2(-xAxis.z, xAxis.x);
    return new Vec3(pitch, yaw, roll).scale(1 / DEGREES_TO_RADIANS);
  }

  /** Only the place and the turn. A mirror is taken to be one of x. */
  withoutScale(): Transform {
    const zAxis = this.zAxis.normalize();
    const xAxis = this.yAxis.cross(zAxis).normalize();
    return new Transform(xAxis, zAxis.cross(xAxis), zAxis, this.origin);
  }

  /** The opposite turn of a transform without scale, about the origin. */
  invertRotation(): Transform {
    const { xAxis: x, yAxis: y, zAxis: z } = this;
    return new Transform(new Vec3(x.x, y.x, z.x), new Vec3(x.y, y.y, z.y), new Vec3(x.z, y.z, z.z), Vec3.ZERO);
  }

  equals(other: Transform): boolean {
    return (['xAxis', 'yAxis', 'zAxis', 'origin'] as const).every((part) => this[part].distanceTo(other[part]) === 0);
  }

  applyToDirection({ x, y, z = 0 }: Point): Vec3 {
    return this.xAxis.scale(x).add(this.yAxis.scale(y)).add(this.zAxis.scale(z));
  }

  apply(point: Point): Vec3 {
    return this.applyToDirection(point).add(this.origin);
  }

  /** The transform that applies `inner` first and this one after it. */
  multiply(inner: Transform): Transform {
    return new Transform(
      this.applyToDirection(inner.xAxis),
      this.applyToDirection(inner.yAxis),
      this.applyToDirection(inner.zAxis),
      this.apply(inner.origin),
    );
  }

  /** The point that `apply` takes to the given one; none when a scale of 0 has flattened the space. */
  unapply(point: Point): Vec3 | undefined {
    const { xAxis, yAxis, zAxis } = this;
    const volume = xAxis.dot(yAxis.cross(zAxis));
    if (volume === 0) return undefined;
    const offset = Vec3.from(point).sub(this.origin);
    const along = (a: Vec3, b: Vec3) => offset.dot(a.cross(b)) / volume;
    return new Vec3(along(yAxis, zAxis), along(zAxis, xAxis), along(xAxis, yAxis));
  }
}
