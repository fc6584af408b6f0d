import { ClipPlayer, type ClipPlayerEvent } from '#engine/animation/ClipPlayer';
import type { ArmatureDisplay } from '#engine/skeleton/ArmatureDisplay';
import { ViewAction } from './ViewAction';

/** Waits for an event of a 2D skeleton. Of the frame events, only the one with the given name counts. */
export class WaitDragonbonesEventViewAction extends ViewAction {
  constructor(
    private readonly display: ArmatureDisplay,
    private readonly eventType: ClipPlayerEvent,
    private readonly eventName?: string,
  ) {
    super();
  }

  protected override startAnimation(): void {
    this.display.on(this.eventType, this.onEvent, this);
  }

  protected override stopAnimation(): void {
    this.display.off(this.eventType, this.onEvent, this);
  }

  private onEvent(name: unknown): void {
    if (this.eventType === ClipPlayer.FRAME_EVENT && name !== this.eventName) return;
    this.stopAnimation();
    this.onAnimationComplete();
  }
}
