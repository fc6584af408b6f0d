import type { Point } from '#engine/math/geometry';

/** The start of a flight, with the scale of the node that shows the reward. */
export interface FlyingIconTargetVO {
  /** In world space. */
  position: Point;
  scale: number;
}
