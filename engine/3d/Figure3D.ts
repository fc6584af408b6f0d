import { watchFields } from '../core/watchFields';
import type { Point } from '../math/geometry';
import { DEGREES_TO_RADIANS } from '../math/scalar';
import { Transform } from '../math/Transform';
import { Vec3 } from '../math/Vec3';
import { Space3D } from './Space3D';

/** Shows the 3D nodes below its own as a picture over the node's box, between 2D nodes like a sprite. */
export class Figure3D extends Space3D {
  /** The point in the middle of the picture. */
  focus: Point = new Vec3(0, 1, 0);
  /** How much of the space the box shows from top to bottom, at the focus. */
  viewHeight = 2.4;
  fov = 25;
  /** From where the figure is seen, in degrees: around it from +z, and up from the level. */
  azimuth = 0;
  elevation = 8;

  static {
    watchFields(Figure3D, ['focus', 'viewHeight', 'fov', 'azimuth', 'elevation']);
  }

  get distance(): number {
    return this.viewHeight / 2 / Math.tan((this.fov / 2) * DEGREES_TO_RADIANS);
  }

  /** The place of its camera. */
  get eye(): Transform {
    const angles = new Vec3(-this.elevation, this.azimuth);
    const atFocus = Transform.compose(Vec3.from(this.focus), angles, Vec3.ONE);
    return Transform.compose(atFocus.apply(new Vec3(0, 0, this.distance)), angles, Vec3.ONE);
  }
}
