import { Event } from '../core/Event';
import { AbstractWindowAnimatedUIViewLogic } from '../ui/AbstractWindowAnimatedUIViewLogic';

export class PenaltyInfoWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly CLOSE_CLICKED = 'closeClicked';

  private isClosing = false;

  protected override registerListeners(): void {
    this.onTap('Content/CloseButton', this.close);
    this.onTap('Content/CloseBigButton', this.close);
  }

  private close(): void {
    if (this.isClosing) return;
    this.isClosing = true;
    this.dispatchEvent(new Event(PenaltyInfoWindowViewLogic.CLOSE_CLICKED));
  }
}
