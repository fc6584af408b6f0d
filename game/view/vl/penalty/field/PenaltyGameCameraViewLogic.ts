import { PenaltyGameMode } from '#game/constants/penalty/PenaltyGameMode';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { inTurn, playClip, run } from '#game/view/vl/actions/viewSteps';
import { GateShotCameraViewLogic } from '#game/view/vl/minigame/gateShot/GateShotCameraViewLogic';

const STRIKER = { fov: 40, intro: GateShotCameraViewLogic.ANIMATION_INTRO };
const GOALKEEPER = { fov: 65, intro: 'introGatesAnimation' };

const viewOf = (mode: PenaltyGameMode) => (mode === PenaltyGameMode.STRIKER ? STRIKER : GOALKEEPER);

/** Flies in at the start of every round: over the striker's shoulder, or to behind the goal. */
export class PenaltyGameCameraViewLogic extends GateShotCameraViewLogic {
  /** Stands at the intro's first frame, so that the view does not jump when it starts. */
  prepareIntro(mode: PenaltyGameMode): void {
    this.currentFOV = viewOf(mode).fov;
    AnimationUtils.prepareComplexAnimator(this.animation, true, viewOf(mode).intro);
  }

  createIntroAnimationAction(mode: PenaltyGameMode): ViewAction {
    return inTurn(
      run(() => this.prepareIntro(mode)),
      playClip(this.animation, viewOf(mode).intro),
    );
  }
}
