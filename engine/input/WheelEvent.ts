import { NodeEventType } from '../core/events';
import { NodeEvent } from '../core/NodeEvent';

export class WheelEvent extends NodeEvent {
  /** @param amount about 120 a notch; positive when the wheel turns up, toward the top of a list */
  constructor(readonly amount: number) {
    super(NodeEventType.MOUSE_WHEEL);
  }
}
