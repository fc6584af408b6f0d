import type { DuelMinigameCards } from '#game/constants/minigame/DuelMinigameCards';
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { GateShotInfoVO } from './GateShotInfoVO';

export interface DuelMinigameResultVO {
  success: boolean;
  opponentChoice: DuelMinigameCards;
  reward: GoodsRewardVO[];
  /** Set when the duel goes on into a gate shot. */
  gateShot: GateShotInfoVO | null;
  levelUpInfo: LevelUpResponseVO | null;
}
