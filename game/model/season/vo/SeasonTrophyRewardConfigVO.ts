import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface SeasonTrophyRewardConfigVO {
  place?: number;
  placeRange?: [first: number, last: number];
  reward: GoodsRewardVO[] | null;
}
