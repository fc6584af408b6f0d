/*
 * Gathers what the live match reward view needs: rewards, bonus fractions and the match for its
 * header.
 */
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface LiveMatchRewardViewVO {
  rewards: readonly GoodsRewardVO[];
  /** The values are fractions. */
  liveBonus: readonly GoodsRewardVO[];
  matchHeader: LobbyMatchVO;
}
