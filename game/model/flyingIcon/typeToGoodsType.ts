import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ArrayUtils } from '#game/utils/ArrayUtils';
import { goodsTypeToType } from './goodsTypeToType';

/** The goods that an icon stands for. A skin and a level-up stand for none. */
export function typeToGoodsType(type: FlyingIconType): GoodsType | undefined {
  if (type === FlyingIconType.GOAL_POINTS) return GoodsType.GOAL_POINTS;
  return ArrayUtils.numericEnumValues(GoodsType).find((goods) => goodsTypeToType(goods) === type);
}
