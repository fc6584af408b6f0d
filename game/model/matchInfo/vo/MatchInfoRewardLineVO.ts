import type { MatchType } from '#game/constants/contest/MatchType';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

/** What one place, or a range of places, wins at the end of a season. */
export interface MatchInfoRewardLineVO {
  matchType: MatchType;
  place?: number;
  placeRange?: [first: number, last: number];
  rewards: GoodsRewardVO[];
}
