import type { FlyingGoalPointIconPayloadVO } from './FlyingGoalPointIconPayloadVO';
import type { FlyingGoodsIconVO } from './FlyingGoodsIconVO';
import type { FlyingSkinIconPayloadVO } from './FlyingSkinIconPayloadVO';

/** What a flying icon hands over when it lands. */
export type FlyingIconPayloadVO = FlyingGoodsIconVO | FlyingGoalPointIconPayloadVO | FlyingSkinIconPayloadVO;
