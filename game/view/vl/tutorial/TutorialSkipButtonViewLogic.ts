import { ViewLogic } from '../core/ViewLogic';

/** Answers one tap only: the game starts over after it. */
export class TutorialSkipButtonViewLogic extends ViewLogic {
  static readonly SKIP_CLICKED = 'skipClicked';

  protected override registerListeners(): void {
    this.dispatchOnFirstTap(['Button'], TutorialSkipButtonViewLogic.SKIP_CLICKED);
  }
}
