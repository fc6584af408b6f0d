import { Tween } from '@tweenjs/tween.js';
import { ClipPlayer } from '#engine/animation/ClipPlayer';
import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import { ViewAction } from '../actions/ViewAction';
import { Event } from './Event';
import { EventDispatcher } from './EventDispatcher';

/**
 * The controller of one node. It owns the view logics, view actions, tweens and animations in its fields, so no
 * field may lead back to its owner. The two hooks run before the fields of a subclass are initialised.
 */
export class ViewLogic extends EventDispatcher {
  constructor(readonly viewData: Node) {
    super();
    if (!viewData) console.warn(`ViewLogic ${this.constructor.name} is not attached to a node`);
    this.initComponents();
    this.registerListeners();
  }

  protected initComponents(): void {}

  protected registerListeners(): void {}

  /** Raises an event without data whenever the node at the path is tapped. */
  protected dispatchOnTap(path: string, eventName: string): void {
    this.viewData.require(path).on(NodeEventType.TOUCH_END, () => this.dispatchEvent(new Event(eventName)), this);
  }

  getNode(): Node {
    return this.viewData;
  }

  /** Drops its listeners and frees or stops all it owns. The node stays; so do subscriptions made elsewhere. */
  free(): void {
    this.removeAllEventListeners();
    for (const field of Object.keys(this)) release(Reflect.get(this, field));
  }
}

function release(value: unknown): void {
  if (value instanceof ViewLogic) value.free();
  else if (value instanceof ViewAction || value instanceof Tween || value instanceof ClipPlayer) value.stop();
  else if (Array.isArray(value) || value instanceof Map) {
    const items: unknown[] = [...value.values()];
    if (items[0] instanceof ViewLogic) for (const item of items) if (item instanceof ViewLogic) item.free();
  }
}
