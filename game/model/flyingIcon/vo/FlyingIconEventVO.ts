import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import type { FlyingIconPayloadVO } from './FlyingIconPayloadVO';

/** What a landing reports. */
export interface FlyingIconEventVO {
  type: FlyingIconType;
  payload: FlyingIconPayloadVO;
  /** The scenario that waits for it. */
  scenario?: string;
}
