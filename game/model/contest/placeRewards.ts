import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { PlaceRewardVO } from './vo/PlaceRewardVO';

type Range = readonly [first: number, last: number];

/** Both ends are included; a missing range holds nothing. */
export const rangeHolds = (range: Range | undefined, value: number): boolean =>
  range != null && range[0] <= value && value <= range[1];

/** What a place wins, in whole amounts above 0. Its own row goes before a range, and a range before the default. */
export function rewardOfPlace(rows: readonly PlaceRewardVO[], place: number, multiplier = 1): GoodsRewardVO[] {
  const row =
    rows.find((each) => each.place === place) ??
    rows.find(({ placeRange }) => rangeHolds(placeRange, place)) ??
    rows.find(({ isDefault }) => isDefault);
  return (row?.reward ?? [])
    .map(({ type, value }) => ({ type, value: Math.floor(value * multiplier) }))
    .filter(({ value }) => value > 0);
}
