import type { ContestResultType } from '#game/constants/contest/ContestResultType';
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import type { GoalInfoVO } from '../../game/vo/GoalInfoVO';
import type { GoodsRewardVO } from '../../score/vo/GoodsRewardVO';

/** A finished match and what it has paid, as the two reward screens show it. */
export interface LobbyMatchRewardVO {
  match: LobbyMatchVO;
  result?: ContestResultType;
  isMyTeamLeft: boolean;
  myGoals: GoalInfoVO[];
  opponentGoals: GoalInfoVO[];
  matchReward: GoodsRewardVO[];
  goalReward: GoodsRewardVO[];
  assistReward: GoodsRewardVO[];

  // Of a quick match.
  /** Missing when the player has not qualified. */
  myPlace?: number;
  /** What the result multiplies the reward by. */
  multiplier?: number;
}
