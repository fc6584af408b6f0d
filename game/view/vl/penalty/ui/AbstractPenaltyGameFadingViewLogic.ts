import { fadeTo } from '#game/view/vl/actions/fadeTo';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

const FADE_TIME = 300;

/** A part of the shoot-out's interface that fades in and out. The last call wins. */
export abstract class AbstractPenaltyGameFadingViewLogic extends ViewLogic {
  private fade: ViewAction | undefined;

  fadeIn(): void {
    this.viewData.opacity = 0;
    this.viewData.active = true;
    this.startFade(255);
  }

  fadeOut(): void {
    this.startFade(0, () => {
      this.viewData.active = false;
    });
  }

  private startFade(opacity: number, onComplete?: () => void): void {
    this.fade?.stop();
    this.fade = fadeTo(this.viewData, opacity, FADE_TIME);
    this.fade.play(onComplete);
  }
}
