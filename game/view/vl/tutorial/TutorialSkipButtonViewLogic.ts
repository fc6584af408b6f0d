import { Event } from '../core/Event';
import { ViewLogic } from '../core/ViewLogic';

/** Answers one tap only: the game starts over after it. */
export class TutorialSkipButtonViewLogic extends ViewLogic {
  static readonly SKIP_CLICKED = 'skipClicked';

  private locked = false;

  protected override registerListeners(): void {
    this.onTap('Button', () => {
      if (this.locked) return;
      this.locked = true;
      this.dispatchEvent(new Event(TutorialSkipButtonViewLogic.SKIP_CLICKED));
    });
  }
}
