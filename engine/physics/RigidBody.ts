import { Component } from '../core/Component';
import type { Point } from '../math/geometry';
import { Vec3 } from '../math/Vec3';

/** Has the physics move a node with a collider. Moving the node by hand teleports the body. */
export class RigidBody extends Component {
  /** Read with the collider's settings, as is the damping. */
  mass = 1;
  angularDamping = 0.1;
  /** A kinematic body pushes others, but only its node moves it. */
  kinematic = false;
  /** In the world, a second; the angular one in radians. */
  velocity = Vec3.ZERO;
  angularVelocity = Vec3.ZERO;
  /** A sleeping body stays where it is until a force or another body wakes it. */
  isSleeping = false;
  /** What the next step applies and uses up. */
  force = Vec3.ZERO;

  /** At the centre, for one step. */
  applyForce(force: Point): void {
    this.force = this.force.add(force);
    this.wakeUp();
  }

  sleep(): void {
    this.velocity = this.angularVelocity = this.force = Vec3.ZERO;
    this.isSleeping = true;
  }

  wakeUp(): void {
    this.isSleeping = false;
  }
}
