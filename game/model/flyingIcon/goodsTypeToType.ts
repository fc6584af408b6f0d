import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoodsType } from '#game/constants/score/GoodsType';

// Goal points are left out: they fly to a team's score, so whoever sends them sets the type itself.
const ICON_TYPES: Partial<Record<GoodsType, FlyingIconType>> = {
  [GoodsType.EXPERIENCE]: FlyingIconType.XP,
  [GoodsType.STAMINA]: FlyingIconType.STAMINA,
  [GoodsType.DISTANCE]: FlyingIconType.DISTANCE,
  [GoodsType.SHIELD]: FlyingIconType.SHIELD,
  [GoodsType.GOLD]: FlyingIconType.GOLD,
  [GoodsType.GOLDEN_BOOT]: FlyingIconType.GOLDEN_BOOT,
  [GoodsType.SKILL_POINT]: FlyingIconType.SKILL_POINT,
  [GoodsType.PENALTY_POINT]: FlyingIconType.PENALTY_POINT,
};

/** The icon that flies for a kind of goods, if there is one. */
export function goodsTypeToType(goodsType: GoodsType): FlyingIconType | undefined {
  return ICON_TYPES[goodsType];
}
