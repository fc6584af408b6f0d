/*
 * Plays a model's clip while a tween changes its speed. The tween's target is the action itself,
 * so each update passes through the `speed` accessor to the animation state found at the start.
 */
import { Tween } from '@tweenjs/tween.js';
import type { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import type { AnimationState } from '#engine/animation/AnimationState';
import { ClipPlayer } from '#engine/animation/ClipPlayer';
import type { ClipFunction } from './AnimationViewAction';
import { TweenController } from './TweenController';
import { ViewAction } from './ViewAction';

/** Plays a clip of a 3D model once, at a speed that changes evenly from one value to another and then stays. */
export class SkeletonAnimationAcceleratingViewAction extends ViewAction {
  private state: AnimationState | undefined;

  /** @param accelerationDuration in milliseconds */
  constructor(
    private readonly animation: SkeletalAnimation,
    private readonly clipFunction: ClipFunction | undefined,
    private readonly startSpeed: number,
    private readonly endSpeed: number,
    private readonly accelerationDuration: number,
    private readonly wait = true,
  ) {
    super();
  }

  get speed(): number {
    return this.state?.speed ?? this.startSpeed;
  }
  set speed(value: number) {
    if (this.state) this.state.speed = value;
  }

  protected override startAnimation(): void {
    const name = this.clipFunction ? this.clipFunction() : this.animation.defaultClip?.name;
    const state = name ? this.animation.getState(name) : undefined;
    this.state = state;
    // A missing clip completes the step at once, and nothing is played or tweened.
    if (state && this.wait) this.animation.once(ClipPlayer.FINISHED, this.onAnimationComplete, this);
    else this.onAnimationComplete();
    if (!state) return;
    // Must be set before the tween starts, because the tween takes its first value from the
    // `speed` getter.
    state.speed = this.startSpeed;
    // Keeps a looping clip from running on, so that its end can be reported.
    state.wrapMode = 'once';
    this.animation.play(name);
    // From speed 1 to 3 over 1000 ms, the clip runs at 2 after 500 ms.
    TweenController.start(new Tween(this).to({ speed: this.endSpeed }, this.accelerationDuration));
  }

  /** The change of speed runs on to its end. */
  protected override stopAnimation(): void {
    // The node may have been destroyed before the stop.
    if (!this.animation.node.isValid) return;
    this.animation.off(ClipPlayer.FINISHED, this.onAnimationComplete, this);
    if (this.state) this.animation.stop(this.state.name);
  }
}
