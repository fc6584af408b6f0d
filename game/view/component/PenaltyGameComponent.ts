import { Component } from '#engine/core/Component';
import type { Node } from '#engine/core/Node';
import { Vec3 } from '#engine/math/Vec3';
import type { RigidBody } from '#engine/physics/RigidBody';

/** What the penalty field tells the shoot-out of its physics. A range has its low end in x and its high end in y. */
export class PenaltyGameComponent extends Component {
  /** From a shot at the post of smaller x to one at the other. */
  xForceRange = Vec3.ZERO;
  /** From a shot along the ground to one under the bar. */
  yForceRange = Vec3.ZERO;
  zForceRange = Vec3.ZERO;
  /** The back of the net, whose collider reports the ball. */
  gatesBack: RigidBody | undefined = undefined;
  /** Stands in the middle of the goal's mouth, and is scaled to its width and height. */
  gatesZone: Node | undefined = undefined;
}
