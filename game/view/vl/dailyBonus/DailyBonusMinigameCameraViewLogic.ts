/*
 * Gives the daily bonus scene its own camera type, with the behaviour of the shared 3D camera
 * unchanged.
 */
import { Abstract3dCameraViewLogic } from '../camera/Abstract3dCameraViewLogic';

export class DailyBonusMinigameCameraViewLogic extends Abstract3dCameraViewLogic {}
