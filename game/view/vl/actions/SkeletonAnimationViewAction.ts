import type { AnimationState } from '#engine/animation/AnimationState';
import { AnimationViewAction } from './AnimationViewAction';

/** Plays a clip of a 3D model once, also one that loops by itself. */
export class SkeletonAnimationViewAction extends AnimationViewAction {
  protected override prepareState(state: AnimationState): void {
    super.prepareState(state);
    state.wrapMode = 'once';
  }
}
