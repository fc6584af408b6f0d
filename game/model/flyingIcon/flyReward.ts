import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import type { ModelAction } from '../actions/ModelAction';
import { send } from '../actions/steps';
import type { GoodsRewardVO } from '../score/vo/GoodsRewardVO';
import type { FlyingIconSource } from './FlyingIconSource';
import { goodsTypeToType } from './goodsTypeToType';
import { CreateFlyingIconVO } from './vo/CreateFlyingIconVO';
import type { FlyingGoodsIconVO } from './vo/FlyingGoodsIconVO';

const ICON_COUNT = 5;

/**
 * The step that flies a collected reward from a list to its counter; its landing continues the scenario, if one waits.
 * Goods without an icon get no step, so that nothing waits for them.
 */
export function flyReward(
  { type, value }: GoodsRewardVO,
  scenarioName: string | undefined,
  source: () => FlyingIconSource | undefined,
  targetId?: FlyingGoodsIconVO['targetId'],
): ModelAction | undefined {
  const iconType = goodsTypeToType(type);
  if (iconType === undefined) return undefined;
  const icons = new CreateFlyingIconVO<FlyingGoodsIconVO>(iconType, {
    kind: 'goods',
    type,
    increment: value,
    targetId,
  });
  icons.count = ICON_COUNT;
  icons.ignoreAppearAnimation = true;
  icons.continueScenario = scenarioName;
  icons.sourceFunction = () => source()?.getFlyingIconSource(iconType, icons.payload);
  return send(FlyingIconNotifications.SHOW, icons);
}
