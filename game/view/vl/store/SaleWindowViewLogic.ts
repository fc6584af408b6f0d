/*
 * Shows a sale's percentage and a countdown to its end. setData starts the countdown, a scheduled
 * callback keeps rewriting the label, and free stops it.
 */
import { Label } from '#engine/text/Label';
import type { SaleWindowViewVO } from '#game/model/store/vo/SaleWindowViewVO';
import { hoursText } from '#game/utils/durationTexts';
import { I18n } from '#game/utils/I18n';
import { TimeUtils } from '#game/utils/TimeUtils';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractWindowAnimatedUIViewLogic } from '#game/view/vl/ui/AbstractWindowAnimatedUIViewLogic';

export class SaleWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly BUY_CLICKED = 'buyClicked';
  static readonly CLOSE_CLICKED = 'closeClicked';

  private readonly timer = this.viewData.requireComponent(Label, 'Content/TimerLabel');
  private end = 0;

  setData({ promotionValue, promotionEndTs }: SaleWindowViewVO): void {
    setLabel(this.viewData, 'Content/PercentLabel', I18n.get('popup.sale.percentLabel', { value: promotionValue }));
    this.end = promotionEndTs;
    // Written once right away, or the label would keep its old text until the first scheduled
    // call.
    this.tick();
    this.timer.schedule(this.tick, 1);
  }

  override free(): void {
    // Stopped before the base frees the view, so that the callback does not write to a label that
    // is gone.
    this.timer.unschedule(this.tick);
    super.free();
  }

  protected override registerListeners(): void {
    this.dispatchOnTap('Content/Button', SaleWindowViewLogic.BUY_CLICKED);
    this.dispatchOnTap('Content/CloseButton', SaleWindowViewLogic.CLOSE_CLICKED);
  }

  /**
   * As an arrow function in a field it keeps its `this` when the label calls it, and it is one and
   * the same object for schedule and unschedule.
   */
  private readonly tick = (): void => {
    this.timer.string = hoursText(TimeUtils.timeUntil(this.end), ' :');
  };
}
