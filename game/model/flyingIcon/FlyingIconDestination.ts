import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import type { FlyingIconPayloadVO } from './vo/FlyingIconPayloadVO';

/** A mediator on whose view icons land. */
export interface FlyingIconDestination {
  /** In world space; none for a type that the view has no place for. */
  getFlyingIconDestination(type: FlyingIconType, payload?: FlyingIconPayloadVO): Point | null | undefined;
}
