/*
 * Builds each flash as a sequence that shows the node, plays one clip and hides the node again.
 * Nothing is seen until the caller plays the returned step.
 */
import { Animation } from '#engine/animation/Animation';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { inTurn, playClip, run } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** The flashes of the duel's window; hidden between them. */
export class DuelMinigameUIFXViewLogic extends ViewLogic {
  private readonly animation = this.viewData.requireComponent(Animation);

  createAvatarFX(): ViewAction {
    return this.createFlash('AvatarFlash');
  }

  createCardsFX(isWon: boolean): ViewAction {
    return this.createFlash(isWon ? 'CardFlash' : 'CardFlashLost');
  }

  private createFlash(clip: string): ViewAction {
    // Wrapped in a step, so that the node is switched when the sequence gets there and not while
    // it is being built.
    const setShown = (shown: boolean) =>
      run(() => {
        this.viewData.active = shown;
      });
    return inTurn(setShown(true), playClip(this.animation, clip), setShown(false));
  }
}
