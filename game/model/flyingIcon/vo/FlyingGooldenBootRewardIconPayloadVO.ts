/*
 * Narrows the goods payload for the golden boot track, where the identifier is mandatory.
 */
import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';
import type { FlyingGoodsIconVO } from './FlyingGoodsIconVO';

export interface FlyingGooldenBootRewardIconPayloadVO extends FlyingGoodsIconVO {
  identifier: GoldenBootRewardIdentifierVO;
}
