import { Component } from '../core/Component';
import { engine } from '../core/Engine';
import { watchFields } from '../core/watchFields';
import type { Point } from '../math/geometry';
import { Ray } from '../math/Ray';
import { DEGREES_TO_RADIANS } from '../math/scalar';
import type { Transform } from '../math/Transform';
import { Vec3 } from '../math/Vec3';

/** Looks along its node's -z and fills the screen. A screen point is a world point of the 2D nodes. */
export class Camera extends Component {
  /** From top to bottom, in degrees. */
  fov = 45;
  near = 0.3;
  far = 1000;

  static {
    watchFields(Camera, ['fov', 'near', 'far']);
  }

  /** Its place in the world. No scale distorts the view. */
  get eye(): Transform {
    return this.node.worldTransform.withoutScale();
  }

  /** The z of the result is the depth before the camera, negative for a point behind it. */
  worldToScreen(point: Point): Vec3 {
    const { width, height } = engine.view.visibleSize;
    const { x, y, z } = this.eye.unapply(point) ?? Vec3.ZERO;
    const scale = this.focalLength / (-z || this.near);
    return new Vec3(width / 2 + x * scale, height / 2 + y * scale, -z);
  }

  screenToRay({ x, y }: Point): Ray {
    const { width, height } = engine.view.visibleSize;
    const { eye } = this;
    return new Ray(eye.origin, eye.applyToDirection({ x: x - width / 2, y: y - height / 2, z: -this.focalLength }));
  }

  /** How far before the camera the screen would stand, in design units. */
  private get focalLength(): number {
    return engine.view.visibleSize.height / 2 / Math.tan((this.fov / 2) * DEGREES_TO_RADIANS);
  }
}
