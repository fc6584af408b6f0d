/*
 * Makes loading assets a step that completes when the load action calls back.
 */
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { LoadAssetAction } from '#game/model/assets/LoadAssetAction';
import { ViewAction } from './ViewAction';

/** Loads its paths side by side; a failure counts as an answer. */
export class LoadAssetViewAction extends ViewAction {
  private readonly paths: string[];

  constructor(...paths: string[]) {
    super();
    this.paths = paths;
  }

  /**
   * The paths are read at the start, so ones added during a load wait for the next play.
   */
  addAssets(...paths: string[]): void {
    this.paths.push(...paths);
  }

  release(): void {
    for (const path of this.paths) BundleAssetsLoader.releasePath(path);
    // Releasing also completes the step.
    this.onAnimationComplete();
  }

  protected override startAnimation(): void {
    const load = new LoadAssetAction(...this.paths);
    load.setCallback(() => this.onAnimationComplete());
    load.run();
  }
}
