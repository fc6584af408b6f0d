import { ClipPlayer, type Sampler } from '../animation/ClipPlayer';
import type { Transform } from '../math/Transform';
import type { SkeletalClip } from './SkeletalClip';
import { type Pose, Skeleton } from './Skeleton';

/** Poses a skeleton for the skinned meshes below its node. Until a clip plays, it shows the default clip's start. */
export class SkeletalAnimation extends ClipPlayer<SkeletalClip> {
  skeleton = new Skeleton([]);
  private currentPose: Pose | undefined;
  private transforms: readonly Transform[] | undefined;

  /** See `Skeleton.transformsOf`. */
  get bones(): readonly Transform[] {
    this.transforms ??= this.skeleton.transformsOf(this.currentPose ?? this.defaultClip?.poseAt(0) ?? {});
    return this.transforms;
  }

  protected bind(clip: SkeletalClip): Sampler {
    return (seconds) => {
      this.currentPose = clip.poseAt(seconds);
      this.transforms = undefined;
      this.redraw();
    };
  }
}
