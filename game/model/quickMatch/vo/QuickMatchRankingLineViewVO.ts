import type { AbstractLeaderboardLineViewVO } from '#game/model/leaderboard/vo/AbstractLeaderboardLineViewVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

export interface QuickMatchRankingLineViewVO extends AbstractLeaderboardLineViewVO {
  avatar: AvatarVO | null | undefined;
  /** The player's country. */
  flag: string | null | undefined;
  score: number;
  /** What the rank earns, once the player has qualified. */
  reward: GoodsRewardVO[];
  qualified: boolean;
}
