import { PenaltyGameMode } from '#game/constants/penalty/PenaltyGameMode';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { AnimationViewAction } from '#game/view/vl/actions/AnimationViewAction';
import { MakeCallbackViewAction } from '#game/view/vl/actions/MakeCallbackViewAction';
import { SequenceViewAction } from '#game/view/vl/actions/SequenceViewAction';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { Abstract3dCameraViewLogic } from '#game/view/vl/camera/Abstract3dCameraViewLogic';

const STRIKER = { fov: 40, intro: 'introAnimation' };
const GOALKEEPER = { fov: 65, intro: 'introGatesAnimation' };

const viewOf = (mode: PenaltyGameMode) => (mode === PenaltyGameMode.STRIKER ? STRIKER : GOALKEEPER);

/** Flies in at the start of every round: over the striker's shoulder, or to behind the goal. */
export class PenaltyGameCameraViewLogic extends Abstract3dCameraViewLogic {
  /** Stands at the intro's first frame, so that the view does not jump when it starts. */
  prepareIntro(mode: PenaltyGameMode): void {
    this.currentFOV = viewOf(mode).fov;
    AnimationUtils.prepareComplexAnimator(this.animation, true, viewOf(mode).intro);
  }

  createIntroAnimationAction(mode: PenaltyGameMode): ViewAction {
    return new SequenceViewAction([
      new MakeCallbackViewAction(() => this.prepareIntro(mode)),
      new AnimationViewAction(this.animation, viewOf(mode).intro),
    ]);
  }
}
