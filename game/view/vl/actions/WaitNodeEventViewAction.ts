import type { Node } from '#engine/core/Node';
import { ViewAction } from './ViewAction';

/** Waits for an engine event that is emitted on the node or bubbles up to it. */
export class WaitNodeEventViewAction extends ViewAction {
  protected readonly capture: boolean = false;

  constructor(
    private readonly node: Node,
    private readonly eventName: string,
  ) {
    super();
  }

  protected override startAnimation(): void {
    this.node.once(this.eventName, this.onAnimationComplete, this, this.capture);
  }

  protected override stopAnimation(): void {
    this.node.off(this.eventName, this.onAnimationComplete, this, this.capture);
  }
}
