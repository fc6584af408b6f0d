import type { Point } from '#engine/math/geometry';
import type { FlyingIconEventVO } from './FlyingIconEventVO';

/** A request for icons, with both ends of their way looked up in world space. */
export interface FlyingIconVO extends FlyingIconEventVO {
  prefab: string;
  /** Without one, the icons take off from the middle of the screen. */
  position?: Point;
  destination: Point;
  scale: number;
  count: number;
  label?: string;
  ignoreAppearAnimation: boolean;
  overlayMode: boolean;
}
