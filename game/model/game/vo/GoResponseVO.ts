import type { AbstractLevelUpAvailableActionInfoVO } from '#game/model/level/vo/AbstractLevelUpAvailableActionInfoVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { GoActionVO } from './GoActionVO';

export interface GoResponseVO extends AbstractLevelUpAvailableActionInfoVO {
  /** The balance after the turn. */
  stamina: number;
  action: GoActionVO | null;
  /** One `SlotSymbolType` letter per card. */
  symbols: string;
  rewards: GoodsRewardVO[] | null;
}
