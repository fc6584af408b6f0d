import { Tween } from '@tweenjs/tween.js';
import { ClipPlayer } from '#engine/animation/ClipPlayer';
import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import type { NodeEvent } from '#engine/core/NodeEvent';
import { type DataOf, Event, type EventGiving, type EventName, eventName, type SignalName } from '#game/utils/Event';
import { EventDispatcher } from '#game/utils/EventDispatcher';
import { NodePool } from '#game/utils/NodePool';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { ViewAction } from '../actions/ViewAction';

/**
 * The controller of one node. It owns the view logics, view actions, tweens, animations and node pools in its
 * fields, so no field may lead back to its owner. The two hooks run before the fields of a subclass are initialised.
 */
export class ViewLogic extends EventDispatcher {
  private readonly tapRemovers: (() => void)[] = [];

  constructor(readonly viewData: Node) {
    super();
    if (!viewData) console.warn(`ViewLogic ${this.constructor.name} is not attached to a node`);
    this.initComponents();
    this.registerListeners();
  }

  protected initComponents(): void {}

  protected registerListeners(): void {}

  /**
   * Calls the handler, with this view as `this`, whenever the node or the one at the path is tapped, until the view
   * is freed. A button inside the node keeps its own taps.
   */
  protected onTap(target: string | Node, handler: () => void): void {
    const node = typeof target === 'string' ? this.viewData.require(target) : target;
    const listener = (event: NodeEvent) => event.claim('tap') && handler.call(this);
    node.on(NodeEventType.TOUCH_END, listener);
    this.tapRemovers.push(() => node.off(NodeEventType.TOUCH_END, listener));
  }

  /** Raises an event at each tap. Its data, if it has any, is read at that moment. */
  protected dispatchOnTap(target: string | Node, name: SignalName): void;
  protected dispatchOnTap<Data>(target: string | Node, name: EventName<Data>, data: () => NoInfer<Data>): void;
  protected dispatchOnTap(target: string | Node, name: string, data?: () => unknown): void {
    this.onTap(target, () => this.dispatchEvent(new Event(eventName(name), data?.())));
  }

  /**
   * Raises the event at the first tap on any of the targets, and locks: a second one would cut a window's closing
   * short. The latch is the caller's to lock and to open again.
   */
  protected dispatchOnFirstTap(targets: readonly string[], name: SignalName): { isLocked: boolean } {
    const latch = { isLocked: false };
    const dispatch = () => {
      if (latch.isLocked) return;
      latch.isLocked = true;
      this.dispatchEvent(new Event(name));
    };
    for (const target of targets) this.onTap(target, dispatch);
    return latch;
  }

  /** Raises the event at a tap on that button, unless it is locked, and locks it. */
  protected dispatchAndLockOnTap(path: string, name: SignalName): void {
    const button = this.viewData.requireComponent(ButtonAnimatedComponent, path);
    this.onTap(button.node, () => {
      if (!button.interactable) return;
      button.interactable = false;
      this.dispatchEvent(new Event(name));
    });
  }

  /** Raises an event of a part again as this view's own, under the same name or another. */
  protected forward(part: EventDispatcher, name: string): void;
  protected forward<Name extends string>(part: EventDispatcher, name: EventGiving<DataOf<Name>>, ownName: Name): void;
  protected forward(part: EventDispatcher, name: string, ownName = name): void {
    part.addEventListener(name, ({ data }) => this.dispatchEvent(new Event(eventName(ownName), data)), this);
  }

  getNode(): Node {
    return this.viewData;
  }

  /** Drops its listeners and taps, and frees or stops all it owns. The node stays; so do subscriptions made elsewhere. */
  free(): void {
    this.removeAllEventListeners();
    for (const remove of this.tapRemovers.splice(0)) remove();
    for (const field of Object.keys(this)) release(Reflect.get(this, field));
  }
}

function release(value: unknown): void {
  if (value instanceof ViewLogic) value.free();
  else if (value instanceof ViewAction || value instanceof Tween || value instanceof ClipPlayer) value.stop();
  else if (value instanceof NodePool) value.clear();
  else if (Array.isArray(value) || value instanceof Map) {
    const items: unknown[] = [...value.values()];
    if (items[0] instanceof ViewLogic) for (const item of items) if (item instanceof ViewLogic) item.free();
  }
}
