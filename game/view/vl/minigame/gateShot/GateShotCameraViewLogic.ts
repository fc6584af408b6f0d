/*
 * Names the intro clip of the gate shot's camera.
 */
import { Abstract3dCameraViewLogic } from '#game/view/vl/camera/Abstract3dCameraViewLogic';

export class GateShotCameraViewLogic extends Abstract3dCameraViewLogic {
  static readonly ANIMATION_INTRO = 'introAnimation';
}
