import type { AnimationState } from '#engine/animation/AnimationState';
import { ClipPlayer } from '#engine/animation/ClipPlayer';
import { ViewAction } from './ViewAction';

/** Names the clip when the step begins; no name means the default clip at its own speed. */
export type ClipFunction = () => string | undefined;

/** Plays a clip from its start. A looping clip never finishes: play it without waiting, or stop the action. */
export class AnimationViewAction extends ViewAction {
  private clipName: string | undefined;

  constructor(
    protected readonly animation: ClipPlayer,
    private readonly clip?: string | ClipFunction,
    private readonly speed = 1,
    private readonly wait = true,
  ) {
    super();
  }

  protected override startAnimation(): void {
    const name = typeof this.clip === 'function' ? this.clip() : (this.clip ?? this.animation.defaultClip?.name);
    const state = this.animation.getState(name);
    this.clipName = state?.name;
    if (state && name) this.prepareState(state);
    if (state && this.wait) this.animation.once(ClipPlayer.FINISHED, this.onAnimationComplete, this);
    this.animation.stop();
    this.animation.play(name);
    // A missing clip has been reported by now; no flow shall hang on it.
    if (!state || !this.wait) this.onAnimationComplete();
  }

  protected prepareState(state: AnimationState): void {
    state.speed = this.speed;
  }

  protected override stopAnimation(): void {
    if (!this.animation?.node.isValid) return;
    this.animation.off(ClipPlayer.FINISHED, this.onAnimationComplete, this);
    if (this.clipName) this.animation.stop(this.clipName);
  }
}
