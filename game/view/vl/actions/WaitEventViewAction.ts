/*
 * Completes on whichever comes first, the named event or the optional time-out. Both lead to
 * `finish`, which withdraws the other before it reports completion.
 */
import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import type { EventDispatcher } from '#game/utils/EventDispatcher';
import { ViewAction } from './ViewAction';

/** Waits for an event of a dispatcher, or for the time-out in milliseconds. */
export class WaitEventViewAction extends ViewAction {
  private timer: Timer | undefined;

  constructor(
    private readonly dispatcher: EventDispatcher,
    private readonly eventName: string,
    private readonly timeout?: number,
  ) {
    super();
  }

  protected override startAnimation(): void {
    // A time-out of 0 still sets a timer; only undefined means waiting without limit.
    if (this.timeout !== undefined) this.timer = engine.clock.after(this.timeout, () => this.finish());
    this.dispatcher.addEventListener(this.eventName, this.finish, this);
  }

  protected override stopAnimation(): void {
    this.timer?.cancel();
    this.dispatcher.removeEventListener(this.eventName, this.finish, this);
  }

  private finish(): void {
    // Cleans up first, because the completion callback may play this step again, and a later
    // clean-up would remove the new wait.
    this.stopAnimation();
    this.onAnimationComplete();
  }
}
