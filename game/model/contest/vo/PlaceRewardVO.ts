import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

/** The reward for one place, for a range of places or, by default, for all the others. */
export interface PlaceRewardVO {
  place?: number;
  placeRange?: [first: number, last: number];
  isDefault?: boolean;
  reward: GoodsRewardVO[] | null;
}
