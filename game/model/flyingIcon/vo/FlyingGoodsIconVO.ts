import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';
import type { GoodsIncrementVO } from '#game/model/score/vo/GoodsIncrementVO';

export interface FlyingGoodsIconVO extends GoodsIncrementVO {
  kind: 'goods';
  /** Tells the screen that shows the reward where the flight starts. */
  targetId?: string | number;
  /** Tells the same to the golden boot track. */
  identifier?: GoldenBootRewardIdentifierVO;
}
