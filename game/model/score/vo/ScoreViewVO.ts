import type { GoodsType } from '#game/constants/score/GoodsType';
import type { ScoreCounterVO } from './ScoreCounterVO';

/** The data of the score bar. */
export class ScoreViewVO {
  constructor(public counters: ScoreCounterVO[] = []) {}

  get(type: GoodsType): ScoreCounterVO | undefined {
    return this.counters.find((counter) => counter.type === type);
  }

  add(type: GoodsType, value: number): void {
    const counter = this.get(type);
    if (counter) counter.fullValue += value;
  }

  /** Takes over the values of the counters that both have; a counter that only `other` has is ignored. */
  merge(other: ScoreViewVO): void {
    for (const counter of this.counters) {
      const source = other.get(counter.type);
      if (!source) continue;
      const { fullValue, maxValue, currentLevelValue, level, maxReached } = source;
      Object.assign(counter, { fullValue, maxValue, currentLevelValue, level, maxReached });
    }
  }
}
