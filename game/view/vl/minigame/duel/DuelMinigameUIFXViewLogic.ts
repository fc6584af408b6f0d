import { Animation } from '#engine/animation/Animation';
import { AnimationViewAction } from '#game/view/vl/actions/AnimationViewAction';
import { MakeCallbackViewAction } from '#game/view/vl/actions/MakeCallbackViewAction';
import { SequenceViewAction } from '#game/view/vl/actions/SequenceViewAction';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** The flashes of the duel's window; hidden between them. */
export class DuelMinigameUIFXViewLogic extends ViewLogic {
  private readonly animation = this.viewData.requireComponent(Animation);

  createAvatarFX(): ViewAction {
    return this.createFlash('AvatarFlash');
  }

  createCardsFX(): ViewAction {
    return this.createFlash('CardFlash');
  }

  private createFlash(clip: string): ViewAction {
    const setShown = (shown: boolean) =>
      new MakeCallbackViewAction(() => {
        this.viewData.active = shown;
      });
    return new SequenceViewAction([setShown(true), new AnimationViewAction(this.animation, clip), setShown(false)]);
  }
}
