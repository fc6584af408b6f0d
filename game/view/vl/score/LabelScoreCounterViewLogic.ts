import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import type { GoodsType } from '#game/constants/score/GoodsType';
import type { ScoreCounterVO } from '#game/model/score/vo/ScoreCounterVO';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { AnimatedNumberLabelViewLogic, type CountSounds, Mode } from '#game/view/vl/label/AnimatedNumberLabelViewLogic';
import { ScoreCounterViewLogic } from './ScoreCounterViewLogic';

/** A counter that shows a number beside its icon. */
export class LabelScoreCounterViewLogic extends ScoreCounterViewLogic {
  readonly label: AnimatedNumberLabelViewLogic;
  private readonly bumps = this.viewData.requireComponent(Animation);

  constructor(node: Node, type: GoodsType, mode = Mode.DEFAULT, sounds: CountSounds = {}, clamp = false) {
    super(node, type);
    this.label = new AnimatedNumberLabelViewLogic(node.require('CountLabel'), mode, clamp, sounds);
  }

  override setData(data: ScoreCounterVO): void {
    // A count that ran on would end on the old balance, and every later one would start from there.
    if (data.fullValue !== this.value) this.label.stop();
    super.setData(data);
    if (data.maxReached) this.label.clearMaxValue();
    this.label.setData(data.fullValue, data.maxReached ? undefined : data.maxValue);
  }

  override addValueAnimated(difference: number, bump = true): void {
    super.addValueAnimated(difference);
    if (bump) AnimationUtils.playRandomClip(this.bumps);
    // Not by the difference: a refresh in the middle of a count leaves the label somewhere short of the value.
    this.label.setValueAnimated(this.value, difference > 0);
  }

  getFlyingIconTarget(): Node {
    return this.viewData.require('Icon');
  }
}
