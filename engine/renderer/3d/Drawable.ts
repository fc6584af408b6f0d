import type * as THREE from 'three';
import type { Color } from '../../math/Color';
import type { Transform } from '../../math/Transform';

export interface Ground {
  readonly height: number;
  /** 1 for full shadows, less for shorter ones. */
  readonly shadowReach: number;
}

/** How a node stands in one picture. */
export interface Placement {
  readonly transform: Transform;
  /** The node's colour, its alpha lowered by every opacity above it. */
  readonly color: Color;
  readonly ground: Ground;
  readonly eye: Transform;
}

/** Draws one component inside a 3D scene or figure. */
export interface Drawable {
  /** Gives what is to be drawn; the caller puts it at the node. */
  update(placement: Placement): readonly THREE.Mesh[];
  dispose(): void;
}
