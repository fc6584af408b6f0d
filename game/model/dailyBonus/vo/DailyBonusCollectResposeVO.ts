import type { AbstractLevelUpAvailableActionInfoVO } from '#game/model/level/vo/AbstractLevelUpAvailableActionInfoVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface DailyBonusCollectResposeVO extends AbstractLevelUpAvailableActionInfoVO {
  stamina: number;
  nextRewardTs: number;
  /** One entry per target, of which the one shot at is paid. */
  reward: (GoodsRewardVO | null)[] | null;
  /** In gold. Missing when no further shot is offered. */
  reshootCost?: number | null;
  /** The balance afterwards. */
  gold?: number;
}
