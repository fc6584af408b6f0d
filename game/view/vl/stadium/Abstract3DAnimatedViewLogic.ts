import type { Material3D } from '#engine/3d/Material3D';
import { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import { SkinnedMeshRenderer } from '#engine/3d/SkinnedMeshRenderer';
import type { Node } from '#engine/core/Node';
import { SkeletonAnimationViewAction } from '../actions/SkeletonAnimationViewAction';
import type { ViewAction } from '../actions/ViewAction';
import { ViewLogic } from '../core/ViewLogic';

/** An animated model with a second set of meshes for its mirror image. A mesh that the model lacks is skipped. */
export abstract class Abstract3DAnimatedViewLogic extends ViewLogic {
  animation!: SkeletalAnimation;

  protected abstract readonly mainMeshes: readonly string[];
  protected abstract readonly flippedViews: readonly string[];

  get meshPaths(): string[] {
    return [...this.mainMeshes, ...this.flippedViews];
  }

  /** The materials of shown and hidden meshes alike, so that a flip keeps the look. */
  get variants(): Material3D[] {
    return this.findAll(this.meshPaths).map((mesh) => mesh.requireComponent(SkinnedMeshRenderer).material);
  }

  /** Call it once, before any clip is played. */
  init(): this {
    this.animation = this.viewData.requireComponent(SkeletalAnimation);
    return this;
  }

  setFlipped(flipped: boolean): void {
    this.viewData.scaleX = flipped ? -1 : 1;
    for (const mesh of this.findAll(this.mainMeshes)) mesh.active = !flipped;
    for (const mesh of this.findAll(this.flippedViews)) mesh.active = flipped;
  }

  /** A step that plays the clip once. */
  createClipAction(clip: string): ViewAction {
    return new SkeletonAnimationViewAction(this.animation, clip);
  }

  protected findAll(paths: readonly string[]): Node[] {
    return paths.flatMap((path) => this.viewData.find(path) ?? []);
  }
}
