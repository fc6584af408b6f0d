/*
 * Mirrors one collider's node in a Rapier world and carries motion both ways. The body and its
 * shape are made once, from the settings of that moment. Around each world step, followNode copies
 * the node's pose in, beforeStep hands over speed, force and sleep, and afterStep writes the
 * result back to the node and its RigidBody. The remembered place links the first and the last: it
 * tells a move by the game from one by the physics.
 */
import RAPIER from '@dimforge/rapier3d-compat';
import { Transform } from '../math/Transform';
import { Vec3 } from '../math/Vec3';
import type { Collider, Shape } from './Collider';
import { quaternionOf, transformOf } from './quaternion';
import { RigidBody } from './RigidBody';

/** One collider's node as Rapier sees it. Between two steps, the node and its components hold the truth. */
export class SimulatedBody {
  readonly shape: RAPIER.Collider;
  readonly body: RAPIER.RigidBody;
  /** Where the node was last seen; if it is elsewhere now, the game has moved it. */
  private place: Transform | undefined;

  constructor(
    private readonly world: RAPIER.World,
    readonly collider: Collider,
    readonly groupBit: number,
  ) {
    const { shape, center, isTrigger, friction, restitution, node } = collider;
    const { mass = 1, angularDamping = 0 } = node.getComponent(RigidBody) ?? {};
    const scale = node.worldScale;
    this.body = world.createRigidBody(
      // A fast body moves farther in one step than a thin wall is thick.
      RAPIER.RigidBodyDesc.fixed().setCcdEnabled(true).setAngularDamping(angularDamping),
    );
    // The body has no scale of its own, so it goes into the shape. Sizes take it without sign, the
    // centre with it: at scale -2, a centre of 0.5 lands at -1.
    const description = describe(shape, new Vec3(Math.abs(scale.x), Math.abs(scale.y), Math.abs(scale.z)))
      .setTranslation(center.x * scale.x, center.y * scale.y, (center.z ?? 0) * scale.z)
      .setMass(mass)
      .setSensor(isTrigger)
      .setFriction(friction)
      .setRestitution(restitution)
      .setCollisionGroups((groupBit << 16) | groupBit)
      .setActiveEvents(RAPIER.ActiveEvents.COLLISION_EVENTS);
    this.shape = world.createCollider(description, this.body);
  }

  /** The rigid body, as long as the physics moves it. */
  private get dynamic(): RigidBody | undefined {
    const rigidBody = this.collider.node.getComponent(RigidBody);
    return rigidBody?.enabled && !rigidBody.kinematic ? rigidBody : undefined;
  }

  followNode(): void {
    const place = this.collider.node.worldTransform;
    if (this.place?.equals(place)) return;
    this.place = place;
    this.body.setTranslation(place.origin, false);
    this.body.setRotation(quaternionOf(place), false);
  }

  beforeStep(): void {
    const { body, dynamic } = this;
    const type = dynamic ? RAPIER.RigidBodyType.Dynamic : RAPIER.RigidBodyType.Fixed;
    if (body.bodyType() !== type) body.setBodyType(type, true);
    if (!dynamic) return;
    if (dynamic.isSleeping) {
      body.sleep();
      return;
    }
    if (body.isSleeping() || dynamic.force.length > 0) body.wakeUp();
    // The force becomes speed here: 60 on a mass of 2 for 1/60 s adds 0.5. The false keeps this
    // from waking the body, so that one at rest can still fall asleep.
    body.setLinvel(dynamic.velocity.add(dynamic.force.scale(this.world.timestep / dynamic.mass)), false);
    body.setAngvel(dynamic.angularVelocity, false);
  }

  afterStep(): void {
    const { body, dynamic } = this;
    const { node } = this.collider;
    const rigidBody = node.getComponent(RigidBody);
    // Cleared before the returns below, so a kinematic, disabled or sleeping body ends the step
    // with no speed and no leftover force.
    if (rigidBody) rigidBody.force = rigidBody.velocity = rigidBody.angularVelocity = Vec3.ZERO;
    if (!dynamic) return;
    dynamic.isSleeping = body.isSleeping();
    if (dynamic.isSleeping) return;
    dynamic.velocity = Vec3.from(body.linvel());
    dynamic.angularVelocity = Vec3.from(body.angvel());
    const parent = node.parent?.worldTransform.withoutScale() ?? Transform.IDENTITY;
    node.worldPosition = body.translation();
    node.eulerAngles = parent.invertRotation().multiply(transformOf(body.rotation(), Vec3.ZERO)).eulerAngles;
    // Read back from the node, not from Rapier, so that rounding in the angles does not look like
    // a move next time.
    this.place = node.worldTransform;
  }
}

function describe(shape: Shape, { x, y, z }: Vec3): RAPIER.ColliderDesc {
  switch (shape.type) {
    case 'box':
      return RAPIER.ColliderDesc.cuboid((shape.size.x * x) / 2, (shape.size.y * y) / 2, ((shape.size.z ?? 0) * z) / 2);
    case 'sphere':
      return RAPIER.ColliderDesc.ball(shape.radius * Math.max(x, y, z));
    case 'capsule': {
      const radius = shape.radius * Math.max(x, z);
      // Rapier wants half the length between the caps: height 2 and radius 0.5 give 0.5. A height
      // below the diameter would give less than nothing, and makes a ball instead.
      return RAPIER.ColliderDesc.capsule(Math.max((shape.height * y) / 2 - radius, 0), radius);
    }
  }
}
