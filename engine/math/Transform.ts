import type { Point } from './geometry';
import { DEGREES_TO_RADIANS } from './scalar';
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
