/*
 * How a gate shot ended. The reward may be null here, whereas GateShotWindowResultVO requires a
 * list.
 */
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface GateShotResultVO {
  success: boolean;
  opponentShields: number[];
  reward: GoodsRewardVO[] | null;
  levelUpInfo: LevelUpResponseVO | null;
  nextOpponent?: string;
}
