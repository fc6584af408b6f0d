import { Library } from '../assets/LibrarySource';
import { Component } from '../core/Component';
import { engine } from '../core/Engine';
import type { Point } from '../math/geometry';
import { Vec3 } from '../math/Vec3';

/** A capsule stands upright; its height includes the round ends. */
export type Shape =
  | { readonly type: 'box'; readonly size: Point }
  | { readonly type: 'sphere'; readonly radius: number }
  | { readonly type: 'capsule'; readonly radius: number; readonly height: number };

export interface Contact {
  readonly other: Collider;
  /** In the world. */
  readonly point: Vec3;
}

/**
 * The solid shape of a node, one a node. It stands where the node is put, unless the node also has a rigid body.
 * The settings and the node's scale are read when it is enabled and first met by a step or a ray.
 */
export class Collider extends Component {
  static readonly dependencies = [Library.PHYSICS];
  /** Emitted on the nodes of both colliders when they begin to touch, with the `Contact`. */
  static readonly COLLISION_ENTER = 'collision-enter';

  shape: Shape = { type: 'box', size: Vec3.ONE };
  center: Point = Vec3.ZERO;
  /** One of `engine.physics.groups`. It meets the colliders of its own group only. */
  group = 'default';
  /** Reports what enters it, and lets it pass. */
  isTrigger = false;
  friction = 0.5;
  /** From 0, no bounce, to 1. Of two colliders the mean counts. */
  restitution = 0;

  /** For one that was added without a prefab, or whose prefab's download failed. */
  protected override onLoad(): void {
    engine.assets.request(Library.PHYSICS);
  }

  /** The simulation tells it what it has begun to touch. */
  meet(contact: Contact): void {
    this.node.emit(Collider.COLLISION_ENTER, contact);
  }

  protected override onEnable(): void {
    engine.physics.colliders.add(this);
  }

  protected override onDisable(): void {
    engine.physics.colliders.delete(this);
  }
}
