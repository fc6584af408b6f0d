import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import type { FlyingIconEventVO } from './FlyingIconEventVO';

/** One copy of a request. */
export interface FlyingIconConstructorVO extends FlyingIconEventVO {
  view: Node;
  /** In the space of the layer that holds the copy. */
  destination: Point;
  label?: string;
  iconScale: number;
  /** Only the first copy of a request reports its landing. */
  master: boolean;
  ignoreAppearAnimation: boolean;
}
