import type { MatchType } from '#game/constants/contest/MatchType';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

/** Names the trophy whose reward is being claimed. */
export interface TrophyClaimVO {
  season: number;
  type: MatchType;
  /** Set once the server has answered. */
  rewards?: GoodsRewardVO[] | null;
}
