import type { Color } from '../math/Color';
import type { Vec3 } from '../math/Vec3';

/** One particle as it is to be drawn now, in the space of its emitter's node. */
export interface Particle {
  readonly position: Vec3;
  readonly width: number;
  readonly height: number;
  readonly angle: number;
  readonly color: Color;
}
