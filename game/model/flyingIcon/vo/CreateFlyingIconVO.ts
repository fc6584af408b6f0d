import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import type { FlyingIconPayloadVO } from './FlyingIconPayloadVO';
import type { FlyingIconTargetVO } from './FlyingIconTargetVO';

/** A request to fly icons from a reward to its counter. */
export class CreateFlyingIconVO<Payload extends FlyingIconPayloadVO = FlyingIconPayloadVO> {
  count = 1;
  scale = 1;
  label?: string;
  /** Asked for the start, in world space, when the request is handled. */
  sourceFunction?: (type: FlyingIconType) => Point | FlyingIconTargetVO | null | undefined;
  destinationFunction?: () => Point | undefined;
  /** The scenario that goes on when the first icon lands, or at once when none can fly. */
  continueScenario?: string;
  ignoreAppearAnimation = false;
  /** Flies in the overlay layer rather than the bottom one. */
  overlayMode = true;

  constructor(
    /** None for goods that have no icon: nothing flies. */
    public type: FlyingIconType | undefined,
    public payload: Payload,
  ) {}
}
