import { Component } from '../core/Component';
import { NodeEventType, TOUCH_EVENTS } from '../core/events';
import type { NodeEvent } from '../core/NodeEvent';

const swallow = (event: NodeEvent) => event.stopPropagation();

/** Swallows the touches and the wheel over its node, so that nothing behind or above it in the tree gets them. */
export class BlockInput extends Component {
  protected override onEnable(): void {
    for (const type of [...TOUCH_EVENTS, NodeEventType.MOUSE_WHEEL]) this.node.on(type, swallow, this);
  }

  protected override onDisable(): void {
    this.node.offOwner(this);
  }
}
