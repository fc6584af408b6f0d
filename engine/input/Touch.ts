import type { Node } from '../core/Node';
import type { Vec3 } from '../math/Vec3';

/** One finger (or the mouse) from going down to going up. Locations are in world space. */
export class Touch {
  location: Vec3;
  previousLocation: Vec3;

  constructor(
    /** The node that took the touch; it gets the touch's events wherever the finger goes. */
    public holder: Node,
    readonly startLocation: Vec3,
  ) {
    this.location = this.previousLocation = startLocation;
  }

  get delta(): Vec3 {
    return this.location.sub(this.previousLocation);
  }

  moveTo(location: Vec3): void {
    this.previousLocation = this.location;
    this.location = location;
  }
}
