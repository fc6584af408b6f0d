/*
 * Asks for the clip's name at each start, fades that clip in and, if told to wait, completes when
 * the display reports the end.
 */
import { ClipPlayer } from '#engine/animation/ClipPlayer';
import type { ArmatureDisplay } from '#engine/skeleton/ArmatureDisplay';
import { ViewAction } from './ViewAction';

/** Fades a clip of a 2D skeleton in. */
export class DragonbonesAnimationViewAction extends ViewAction {
  private clipName: string | undefined;

  constructor(
    private readonly display: ArmatureDisplay,
    private clipFunction: () => string,
    /** 0 repeats without end. */
    private readonly playTimes = 1,
    private readonly speed = 1,
    private readonly wait = true,
    /** Seconds, as is the fade-in time, for which -1 means the clip's own. */
    private readonly startTimeOffset = 0,
    private readonly fadeInTime = -1,
    private readonly stopAfterAction = true,
  ) {
    super();
  }

  /**
   * A new function takes effect at the next start; a clip already playing is not changed.
   */
  setClipFunction(clipFunction: () => string): void {
    this.clipFunction = clipFunction;
  }

  protected override startAnimation(): void {
    this.display.stop();
    this.clipName = this.clipFunction();
    const state = this.display.fadeIn(this.clipName, this.fadeInTime, this.playTimes, this.startTimeOffset);
    if (state) state.speed = this.speed;
    // Without a state there is no end to wait for, so the step completes at once, as it does when
    // `wait` is false.
    if (state && this.wait) this.display.once(ClipPlayer.FINISHED, this.onAnimationComplete, this);
    else this.onAnimationComplete();
  }

  protected override stopAnimation(): void {
    this.display.off(ClipPlayer.FINISHED, this.onAnimationComplete, this);
    // With `stopAfterAction` false the listener is still removed, but the clip plays on.
    if (this.stopAfterAction && this.clipName) this.display.stop(this.clipName);
  }
}
