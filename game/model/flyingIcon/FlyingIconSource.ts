/*
 * Supplies the point or target where flying icons start. `flyReward` wraps the call in a function,
 * so the place is looked up only when that function runs.
 */
import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import type { FlyingIconPayloadVO } from './vo/FlyingIconPayloadVO';
import type { FlyingIconTargetVO } from './vo/FlyingIconTargetVO';

/** A mediator from whose view icons take off. */
export interface FlyingIconSource {
  getFlyingIconSource(
    type: FlyingIconType,
    payload?: FlyingIconPayloadVO,
  ): Point | FlyingIconTargetVO | null | undefined;
}
