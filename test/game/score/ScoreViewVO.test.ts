import { expect, it } from 'vitest';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreViewVO } from '#game/model/score/vo/ScoreViewVO';

it('merges only the counters that both sides have', () => {
  const shown = new ScoreViewVO([
    { type: GoodsType.EXPERIENCE, fullValue: 1, maxValue: 100 },
    { type: GoodsType.GOLD, fullValue: 2 },
  ]);
  shown.merge(
    new ScoreViewVO([
      { type: GoodsType.EXPERIENCE, fullValue: 500, maxReached: true },
      { type: GoodsType.SHIELD, fullValue: 3 },
    ]),
  );
  expect(shown.counters).toEqual([
    { type: GoodsType.EXPERIENCE, fullValue: 500, maxReached: true },
    { type: GoodsType.GOLD, fullValue: 2 },
  ]);
});
