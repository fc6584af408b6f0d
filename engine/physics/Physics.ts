import type { Ray } from '../math/Ray';
import { Vec3 } from '../math/Vec3';
import type { Collider } from './Collider';
import type { Simulation } from './Simulation';

export interface RayHit {
  readonly collider: Collider;
  readonly point: Vec3;
  readonly distance: number;
}

export const PHYSICS_STEP = 1 / 60;
/** After a longer time without frames, everything has long come to rest. */
const MOST_SECONDS = 10;

/** Moves the rigid bodies, in fixed steps and as many as the time needs. Lengths are metres, masses kilograms. */
export class Physics {
  /** While it is off nothing moves, but rays still hit. */
  enabled = false;
  gravity = new Vec3(0, -9.81, 0);
  /** The names that a collider's group may have, at most 16. */
  groups: readonly string[] = ['default'];
  /** Those that are enabled; they come and go by themselves. */
  readonly colliders = new Set<Collider>();
  private simulation: Simulation | undefined;
  private secondsDue = 0;

  /** Happens with the loading of the first prefab that has a collider. */
  async load(): Promise<void> {
    const { Simulation } = await import('./Simulation');
    this.simulation = await Simulation.create(this);
  }

  /** The nearest collider of the group on the ray's way, triggers included. */
  raycastClosest(ray: Ray, group: string, maxDistance = Number.MAX_SAFE_INTEGER): RayHit | undefined {
    return this.simulation?.raycastClosest(ray, this.bitOf(group), maxDistance);
  }

  bitOf(group: string): number {
    const index = this.groups.indexOf(group);
    if (index < 0) throw new Error(`There is no collision group "${group}"`);
    return 1 << index;
  }

  update(seconds: number): void {
    if (!this.enabled || !this.simulation) return;
    this.secondsDue = Math.min(this.secondsDue + seconds, MOST_SECONDS);
    // A frame that is a rounding error short of a step still gets it.
    for (; this.secondsDue > PHYSICS_STEP - 1e-6; this.secondsDue -= PHYSICS_STEP) this.simulation.step(PHYSICS_STEP);
  }
}
