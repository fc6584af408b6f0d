import { Event } from '#game/utils/Event';
import { EventDispatcher } from '#game/utils/EventDispatcher';

/** One step of a view's animation. It may complete inside `play`, and may be played again afterwards. */
export class ViewAction extends EventDispatcher {
  static readonly EVENT_START = 'start';
  static readonly EVENT_COMPLETE = 'complete';

  private onComplete: (() => void) | undefined;
  private playing = false;

  play(onComplete?: () => void): void {
    this.onComplete = onComplete;
    this.playing = true;
    this.dispatchStartEvent();
    this.startAnimation();
  }

  protected startAnimation(): void {}

  /** Lets a pause go on. */
  continue(): void {}

  /** Neither the callback nor "complete" follows. */
  stop(): void {
    this.playing = false;
    this.stopAnimation();
  }

  protected stopAnimation(): void {}

  /** What a step calls when it is over. */
  protected onAnimationComplete(): void {
    this.playing = false;
    this.dispatchCompleteEvent();
    this.makeCompleteCallback();
  }

  protected dispatchCompleteEvent(): void {
    this.dispatchEvent(new Event(ViewAction.EVENT_COMPLETE));
  }

  protected dispatchStartEvent(): void {
    this.dispatchEvent(new Event(ViewAction.EVENT_START));
  }

  protected makeCompleteCallback(): void {
    this.onComplete?.();
  }

  isPlaying(): boolean {
    return this.playing;
  }
}
