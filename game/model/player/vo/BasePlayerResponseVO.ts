import type { StaminaVO } from '#game/model/game/vo/StaminaVO';
import type { GoodsBonusVO } from '#game/model/score/vo/GoodsBonusVO';

/** The level data that the player answer and every level-up carry. */
export interface BasePlayerResponseVO {
  level: number;
  levelStartXp: number;
  /** Missing at the top level. */
  nextLevelXp?: number | null;
  staminaData: StaminaVO;
  levelBonus: GoodsBonusVO[];
}
