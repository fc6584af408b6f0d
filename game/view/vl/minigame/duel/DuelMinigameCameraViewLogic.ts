/*
 * Names the camera clips of the duel and turns any clip name into a step for the camera's own
 * animation. The duel's scene runs that step side by side with the clips of the attacker and the
 * ball.
 */
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { playClip } from '#game/view/vl/actions/viewSteps';
import { Abstract3dCameraViewLogic } from '#game/view/vl/camera/Abstract3dCameraViewLogic';

export class DuelMinigameCameraViewLogic extends Abstract3dCameraViewLogic {
  static readonly ANIMATION_INTRO = 'CameraIntro';
  static readonly ANIMATION_SLOWOUT = 'CameraSlowout';
  static readonly ANIMATION_DRIBBLE = 'CameraDribble';
  static readonly ANIMATION_DRIBBLE_DEF = 'CameraDribbleDef';
  static readonly ANIMATION_PASS = 'CameraPass';
  static readonly ANIMATION_PASS_DEF = 'CameraPassDef';
  static readonly ANIMATION_SHOT = 'CameraShot';
  static readonly ANIMATION_SHOT_DEF = 'CameraShotDef';

  createClipAction(clip: string): ViewAction {
    return playClip(this.animation, clip);
  }
}
