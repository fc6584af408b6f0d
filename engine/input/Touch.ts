import type { Node } from '../core/Node';
import type { Rect } from '../math/geometry';
import type { Vec3 } from '../math/Vec3';

/** One finger (or the mouse) from going down to going up. Locations are in world space. */
export class Touch {
  location: Vec3;
  previousLocation: Vec3;
  /** The first holder's world box when the finger came down. */
  readonly startBox: Rect;
  /** The first holder's ancestors at that moment, nearest first. */
  readonly ancestors: Node[] = [];
  /** False once the node under the finger has gone: the touch may still drag, but it taps nothing else. */
  mayTap = true;

  constructor(
    /** The node that took the touch; it gets the touch's events wherever the finger goes. */
    public holder: Node,
    readonly startLocation: Vec3,
  ) {
    this.location = this.previousLocation = startLocation;
    this.startBox = holder.worldBox;
    for (let node = holder.parent; node; node = node.parent) this.ancestors.push(node);
  }

  get delta(): Vec3 {
    return this.location.sub(this.previousLocation);
  }

  moveTo(location: Vec3): void {
    this.previousLocation = this.location;
    this.location = location;
  }
}
