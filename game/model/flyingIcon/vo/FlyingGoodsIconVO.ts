import type { GoodsType } from '#game/constants/score/GoodsType';
import type { FlyingIconPayloadVO } from './FlyingIconPayloadVO';

export interface FlyingGoodsIconVO extends FlyingIconPayloadVO {
  type: GoodsType;
  /** Tells the screen that shows the reward where the flight starts. */
  targetId?: string | number;
}
