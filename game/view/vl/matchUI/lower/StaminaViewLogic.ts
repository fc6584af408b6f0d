/*
 * Shows the energy as a bar while some is left, a label in its place at zero, and the refill line
 * below the maximum. The countdown is stored even while that line is hidden, so that it can be
 * written when the line comes back.
 */
import type { Point } from '#engine/math/geometry';
import type { StaminaViewVO } from '#game/model/matchUI/vo/StaminaViewVO';
import { hoursText } from '#game/utils/durationTexts';
import { I18n } from '#game/utils/I18n';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { LabeledProgressBarViewLogic, Mode } from '#game/view/vl/progressBar/LabeledProgressBarViewLogic';

/** The energy bar, with the countdown to the next refill. */
export class StaminaViewLogic extends ViewLogic {
  private readonly bar = new LabeledProgressBarViewLogic(this.viewData.require('StaminaProgressBar'), Mode.SLASH, {
    slicedFill: true,
    slicedMinWidth: 40,
  });
  private readonly refill = this.viewData.require('Refill');
  private timeToRefill = 0;

  get flyingIconPosition(): Point {
    return this.bar.viewData.worldPosition;
  }

  setData({ current, max, regenerationValue }: StaminaViewVO): void {
    this.bar.viewData.active = current > 0;
    this.viewData.require('OutOfStaminaLabel').active = current <= 0;
    if (current > 0) {
      this.bar.setMaximum(max);
      this.bar.updateValue(current);
    }
    this.refill.active = current < max;
    setLabel(this.refill, 'Label', I18n.get('scene.game.roll.energyIn', { value: regenerationValue }));
    // Has to follow the switch of `refill.active` above, because setTimer writes nothing to a
    // hidden line.
    this.setTimer(this.timeToRefill);
  }

  setTimer(milliseconds: number): void {
    // A countdown that has run past its end, say -200, is kept as 0.
    this.timeToRefill = Math.max(milliseconds, 0);
    if (!this.refill.active) return;
    setLabel(this.refill, 'TimerLabel', hoursText(this.timeToRefill));
  }
}
