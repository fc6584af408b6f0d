/*
 * Ties both close buttons of the window to one event, so a listener need not tell them apart.
 */
import { AbstractWindowAnimatedUIViewLogic } from '../ui/AbstractWindowAnimatedUIViewLogic';

export class PenaltyInfoWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly CLOSE_CLICKED = 'closeClicked';

  protected override registerListeners(): void {
    this.dispatchOnFirstTap(
      ['Content/CloseButton', 'Content/CloseBigButton'],
      PenaltyInfoWindowViewLogic.CLOSE_CLICKED,
    );
  }
}
