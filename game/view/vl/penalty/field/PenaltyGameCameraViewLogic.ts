import { PenaltyGameMode } from '#game/constants/penalty/PenaltyGameMode';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { inTurn, playClip, run } from '#game/view/vl/actions/viewSteps';
import { GateShotCameraViewLogic } from '#game/view/vl/minigame/gateShot/GateShotCameraViewLogic';

const STRIKER_FOV = 40;
const GOALKEEPER_FOV = 65;
const GATES_INTRO_ANIMATION = 'introGatesAnimation';

const getIntroAnimation = (mode: PenaltyGameMode) =>
  mode === PenaltyGameMode.STRIKER ? GateShotCameraViewLogic.ANIMATION_INTRO : GATES_INTRO_ANIMATION;

/** Flies in at the start of every round: over the striker's shoulder, or to behind the goal. */
export class PenaltyGameCameraViewLogic extends GateShotCameraViewLogic {
  /** Stands at the intro's first frame, so that the view does not jump when it starts. */
  prepareIntro(mode: PenaltyGameMode): void {
    this.currentFOV = mode === PenaltyGameMode.STRIKER ? STRIKER_FOV : GOALKEEPER_FOV;
    AnimationUtils.prepareComplexAnimator(this.animation, true, getIntroAnimation(mode));
  }

  createIntroAnimationAction(mode: PenaltyGameMode): ViewAction {
    return inTurn(
      run(() => this.prepareIntro(mode)),
      playClip(this.animation, getIntroAnimation(mode)),
    );
  }
}
