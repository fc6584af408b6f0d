/*
 * How a duel ended, which card the opponent played and what it brought. The reward is a list even
 * when nothing was won, while the gate shot and level-up are null when absent.
 */
import type { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import type { GateShotInfoVO } from '#game/model/minigame/gateShot/vo/GateShotInfoVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface DuelMinigameResultVO {
  success: boolean;
  opponentChoice: DuelMinigameCards;
  reward: GoodsRewardVO[];
  /** Set when the duel goes on into a gate shot. */
  gateShot: GateShotInfoVO | null;
  levelUpInfo: LevelUpResponseVO | null;
}
