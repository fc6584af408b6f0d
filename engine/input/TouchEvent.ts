/*
 * Carries the touch to listeners along with the event's type.
 */
import { NodeEvent } from '../core/NodeEvent';
import type { Touch } from './Touch';

export class TouchEvent extends NodeEvent {
  constructor(
    type: string,
    readonly touch: Touch,
  ) {
    super(type);
  }
}
