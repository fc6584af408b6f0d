/*
 * Takes its time from the engine's clock and checks it before each frame's update.
 */
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { ViewAction } from './ViewAction';

/** Waits wall-clock milliseconds, and completes at the first frame after them. */
export class DelayViewAction extends ViewAction {
  private due = 0;

  constructor(private readonly delay: number) {
    super();
  }

  protected override startAnimation(): void {
    this.due = engine.clock.now() + this.delay;
    // A delay of zero or less completes within the start, without waiting for a frame.
    if (this.delay > 0) engine.events.on(EngineEvent.BEFORE_UPDATE, this.onFrame, this);
    else this.onAnimationComplete();
  }

  protected override stopAnimation(): void {
    engine.events.off(EngineEvent.BEFORE_UPDATE, this.onFrame, this);
  }

  private onFrame(): void {
    if (engine.clock.now() < this.due) return;
    // Unsubscribing first keeps a replay begun by the completion from losing its new subscription.
    this.stopAnimation();
    this.onAnimationComplete();
  }
}
