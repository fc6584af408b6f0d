/*
 * Keeps three running counters, for distance, experience and stamina, each starting at zero and
 * hidden. Callers address a counter by its goods type, and a type that has no counter is ignored.
 * Showing a counter does not arrange the row again, so updateLayout has to be called after the
 * visibility changes.
 */
import type { Node } from '#engine/core/Node';
import { Layout } from '#engine/ui/Layout';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { GoodsIncrementVO } from '#game/model/score/vo/GoodsIncrementVO';
import { StringUtils } from '#game/utils/StringUtils';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { Mode } from '#game/view/vl/label/AnimatedNumberLabelViewLogic';
import { LabelScoreCounterViewLogic } from '#game/view/vl/score/LabelScoreCounterViewLogic';

function createCounter(node: Node, type: GoodsType, sound: string): LabelScoreCounterViewLogic {
  const counter = new LabelScoreCounterViewLogic(node, type, Mode.SHORT, { sound });
  counter.label.setPostfix(StringUtils.generateRewardPostfix({ type }));
  if (type === GoodsType.DISTANCE) counter.label.setRoundValue(100);
  counter.setData({ type, fullValue: 0 });
  // The counter works from the start and only its node is hidden, so goods added before it is
  // shown are still passed to it.
  node.active = false;
  return counter;
}

/** What the stages of one pass game have brought so far. */
export class PassMinigameTotalRewardListViewLogic extends ViewLogic {
  private readonly counters = [
    createCounter(this.viewData.require('Possession'), GoodsType.DISTANCE, AudioAssetsNames.GET_GOODS_ANIMATION),
    createCounter(this.viewData.require('XP'), GoodsType.EXPERIENCE, AudioAssetsNames.GET_GOODS_ANIMATION),
    createCounter(this.viewData.require('Energy'), GoodsType.STAMINA, AudioAssetsNames.GET_STAMINA_ANIMATION),
  ];

  addGoodsViaIcon({ type, increment }: GoodsIncrementVO): void {
    // The increment is added to the running value and does not replace it, so a stage passes on
    // just what it brought.
    this.counterOf(type)?.addValueAnimated(increment);
  }

  setCounterVisible(type: GoodsType, visible: boolean): void {
    const counter = this.counterOf(type);
    if (counter) counter.getNode().active = visible;
  }

  updateLayout(): void {
    this.viewData.requireComponent(Layout).updateLayout();
  }

  private counterOf(type: GoodsType): LabelScoreCounterViewLogic | undefined {
    return this.counters.find((counter) => counter.type === type);
  }
}
