/*
 * Adds a level text and a progress bar to the counted number. The base class moves the value
 * first, and the bar's share is worked out from it afterwards, set directly for new data and
 * animated for an increment. The level text changes with new data, not while experience is being
 * added.
 */
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { ScoreCounterVO } from '#game/model/score/vo/ScoreCounterVO';
import { I18n } from '#game/utils/I18n';
import type { CountSounds, Mode } from '#game/view/vl/label/AnimatedNumberLabelViewLogic';
import { ProgressBarViewLogic } from '#game/view/vl/progressBar/ProgressBarViewLogic';
import { LabelScoreCounterViewLogic } from './LabelScoreCounterViewLogic';

/** The level, and the experience within it. It never shows more than the level holds. */
export class XPCounterViewLogic extends LabelScoreCounterViewLogic {
  private readonly levelLabel = this.viewData.requireComponent(Label, 'LevelLabel');
  private readonly bar = new ProgressBarViewLogic(this.viewData.require('ProgressBar'), {
    maxValue: 1,
    slicedFill: true,
    slicedMinWidth: this.viewData.require('ProgressBar').height,
  });

  constructor(node: Node, mode: Mode, sounds: CountSounds) {
    super(node, GoodsType.EXPERIENCE, mode, sounds, true);
  }

  override setData(data: ScoreCounterVO): void {
    super.setData(data);
    const level = data.level === undefined ? '' : I18n.get('score.experienceLevel', { value: data.level });
    this.levelLabel.string = data.maxReached ? `${level} ${I18n.get('score.max')}` : level;
    this.bar.updateValue(this.share);
  }

  override addValueAnimated(difference: number, bump = true): void {
    super.addValueAnimated(difference, bump);
    this.bar.updateValueAnimated(this.share);
  }

  private get share(): number {
    // A value of 30 out of 120 gives 0.25, on the bar's scale of 0 to 1. Without a maximum, or
    // with 0, there is nothing to divide by: the bar is then full if maxReached is set and empty
    // otherwise.
    return this.data.maxValue ? this.value / this.data.maxValue : Number(this.data.maxReached ?? false);
  }
}
