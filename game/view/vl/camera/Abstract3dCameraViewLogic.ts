import { Camera } from '#engine/3d/Camera';
import { Animation } from '#engine/animation/Animation';
import { engine } from '#engine/core/Engine';
import { ViewLogic } from '../core/ViewLogic';

/** A camera rig that keeps the width of the design in view on a narrower screen: wider in angle, a little closer. */
export abstract class Abstract3dCameraViewLogic extends ViewLogic {
  /** How far the camera moves for each unit by which the screen is narrower. */
  static readonly DISTANCE_STEP = 1.5;

  readonly camera = this.viewData.requireComponent(Camera, 'RotateX/DistanceZ/TransitionXY/Camera');
  readonly animation = this.viewData.requireComponent(Animation);
  readonly DEFAULT_FOV = this.camera.fov;
  private designFOV = this.DEFAULT_FOV;
  /** The design's aspect over the screen's, as `init` found it. */
  private ratio = 1;

  init(): void {
    const { designSize, frameSize } = engine.view;
    this.ratio = designSize.width / designSize.height / (frameSize.width / frameSize.height);
    this.fitScreen();
  }

  /** The field of view for a screen of the design's shape; 0 means the default. */
  set currentFOV(value: number) {
    this.designFOV = value;
    this.fitScreen();
  }

  get fov(): number {
    return this.camera.fov;
  }
  set fov(value: number) {
    this.camera.fov = value;
  }

  get z(): number {
    return this.camera.node.z;
  }
  set z(value: number) {
    this.camera.node.z = value;
  }

  private fitScreen(): void {
    const ratio = Math.max(this.ratio, 1);
    this.fov = (this.designFOV || this.DEFAULT_FOV) * ratio;
    this.z = (1 - ratio) * Abstract3dCameraViewLogic.DISTANCE_STEP;
  }
}
