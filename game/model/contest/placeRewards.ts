import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { MathUtils } from '#game/utils/MathUtils';
import type { PlaceRewardVO } from './vo/PlaceRewardVO';

/** What a place wins, in whole amounts above 0. Its own row goes before a range, and a range before the default. */
export function rewardOfPlace(rows: readonly PlaceRewardVO[], place: number, multiplier = 1): GoodsRewardVO[] {
  const row =
    rows.find((each) => each.place === place) ??
    rows.find(({ placeRange }) => MathUtils.isInRange(place, placeRange)) ??
    rows.find(({ isDefault }) => isDefault);
  return (row?.reward ?? [])
    .map(({ type, value }) => ({ type, value: Math.floor(value * multiplier) }))
    .filter(({ value }) => value > 0);
}
