import type { GoActionVO } from '#game/model/game/vo/GoActionVO';
import type { AbstractLevelUpAvailableActionInfoVO } from '#game/model/level/vo/AbstractLevelUpAvailableActionInfoVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface ClaimNewsMessageRewardResponseVO extends AbstractLevelUpAvailableActionInfoVO {
  messageId: string | number;
  messageReward: GoodsRewardVO | null;
  stamina: number;
  /** A minigame to play, in the match and segment named below. */
  action: GoActionVO | null;
  matchId?: string;
  segmentId?: number;
}
