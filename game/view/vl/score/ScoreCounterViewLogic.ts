import type { Node } from '#engine/core/Node';
import type { GoodsType } from '#game/constants/score/GoodsType';
import type { ScoreCounterVO } from '#game/model/score/vo/ScoreCounterVO';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** One counter of the score bar. Its copy of the data moves on with every icon that lands. */
export abstract class ScoreCounterViewLogic extends ViewLogic {
  protected data: ScoreCounterVO;

  constructor(
    node: Node,
    readonly type: GoodsType,
  ) {
    super(node);
    this.data = { type, fullValue: 0 };
  }

  get value(): number {
    return this.data.fullValue;
  }

  setData(data: ScoreCounterVO): void {
    this.data = { ...data };
  }

  addValueAnimated(difference: number, _bump = true): void {
    this.data.fullValue += difference;
  }

  abstract getFlyingIconTarget(): Node;
}
