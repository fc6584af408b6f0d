/*
 * Keeps a Rapier world matched to the enabled colliders, steps it, casts rays in it and reports
 * new contacts. Both stepping and ray casting begin with followNodes, which adds and removes
 * bodies and takes over moved nodes. In a step, every body is prepared before the world moves and
 * read back after it. Contacts are reported last, when the nodes stand where the step has left
 * them.
 */
import RAPIER from '@dimforge/rapier3d-compat';
import type { Ray } from '../math/Ray';
import { Vec3 } from '../math/Vec3';
import type { Collider } from './Collider';
import type { Physics, RayHit } from './Physics';
import { SimulatedBody } from './SimulatedBody';

/** The part of the physics that needs Rapier, and is loaded with it. */
export class Simulation {
  private readonly world = new RAPIER.World(Vec3.ZERO);
  private readonly events = new RAPIER.EventQueue(true);
  private readonly bodies = new Map<Collider, SimulatedBody>();

  private constructor(private readonly physics: Physics) {}

  static async create(physics: Physics): Promise<Simulation> {
    // The constructor makes the world at once, which fails unless Rapier's WebAssembly is ready by
    // then.
    await RAPIER.init();
    return new Simulation(physics);
  }

  step(seconds: number): void {
    this.followNodes();
    if (this.bodies.size === 0) return;
    this.world.timestep = seconds;
    this.world.gravity = this.physics.gravity;
    for (const body of this.bodies.values()) body.beforeStep();
    this.world.step(this.events);
    for (const body of this.bodies.values()) body.afterStep();
    this.reportContacts();
  }

  /** Asks each collider, since Rapier's own index knows only of what it has seen in a step. */
  raycastClosest(ray: Ray, groupBit: number, maxDistance: number): RayHit | undefined {
    this.followNodes();
    // Moving a body leaves its shape behind until the next step; without this, rays would test the
    // old places.
    this.world.propagateModifiedBodyPositionsToColliders();
    let nearest: RayHit | undefined;
    for (const body of this.bodies.values()) {
      if (body.groupBit !== groupBit) continue;
      // Each hit shortens the reach for the rest: after one at 8, nothing beyond 8 counts. A miss
      // gives -1, and a ray that starts inside a shape hits at 0.
      const distance = body.shape.castRay(
        new RAPIER.Ray(ray.origin, ray.direction),
        nearest?.distance ?? maxDistance,
        true,
      );
      if (distance >= 0) nearest = { collider: body.collider, distance, point: ray.pointAt(distance) };
    }
    return nearest;
  }

  private followNodes(): void {
    const { world, bodies, physics } = this;
    for (const [collider, { body }] of bodies) {
      if (physics.colliders.has(collider)) continue;
      // The attached shape goes with it, so a collider that returns later gets a new body, with
      // its settings read afresh.
      world.removeRigidBody(body);
      bodies.delete(collider);
    }
    for (const collider of physics.colliders) {
      const body = bodies.get(collider) ?? new SimulatedBody(world, collider, physics.bitOf(collider.group));
      bodies.set(collider, body);
      body.followNode();
    }
  }

  /** Listeners run once Rapier's own callbacks are over: they may cast rays, or throw. */
  private reportContacts(): void {
    const bodyOf = (handle: number) => [...this.bodies.values()].find(({ shape }) => shape.handle === handle);
    const pairs: [SimulatedBody, SimulatedBody][] = [];
    this.events.drainCollisionEvents((firstHandle, secondHandle, started) => {
      const [first, second] = [bodyOf(firstHandle), bodyOf(secondHandle)];
      if (started && first && second) pairs.push([first, second]);
    });
    // All points are worked out before the first listener runs, since a ray cast by a listener may
    // remove a body whose shape is still needed here.
    const contacts = pairs.map(
      ([first, second]) => [first.collider, second.collider, this.pointOf(first, second)] as const,
    );
    for (const [first, second, point] of contacts) {
      first.meet({ other: second, point });
      second.meet({ other: first, point });
    }
  }

  /** A trigger has no point of contact; the place of what has entered it stands in. */
  private pointOf(first: SimulatedBody, second: SimulatedBody): Vec3 {
    let point = (first.collider.isTrigger ? second : first).shape.translation();
    this.world.contactPair(first.shape, second.shape, (manifold) => {
      point = manifold.solverContactPoint(0) ?? point;
    });
    return Vec3.from(point);
  }
}
