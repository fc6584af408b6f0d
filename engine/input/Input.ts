import { Mask } from '../2d/Mask';
import type { Emitter } from '../core/Emitter';
import { EngineEvent, NodeEventType, TOUCH_EVENTS } from '../core/events';
import type { Node } from '../core/Node';
import { type Point, rectContains } from '../math/geometry';
import { Vec3 } from '../math/Vec3';
import { Touch } from './Touch';
import { TouchEvent } from './TouchEvent';
import { WheelEvent } from './WheelEvent';

const { TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL, MOUSE_ENTER, MOUSE_LEAVE, MOUSE_WHEEL } = NodeEventType;
const MOUSE_EVENTS = [...TOUCH_EVENTS, MOUSE_ENTER, MOUSE_LEAVE, MOUSE_WHEEL];

/** Turns the host's pointers, given in world space, into events on the topmost node that listens for them. */
export class Input {
  private readonly touches = new Map<number, Touch>();
  private hovered: Node[] = [];

  constructor(
    private readonly stage: Node,
    private readonly events: Emitter,
  ) {}

  pointerDown(id: number, point: Point): void {
    this.pointerCancel(id);
    const holder = this.pick(point);
    // A second finger on the same node would make two taps of one press.
    if (!holder || [...this.touches.values()].some((touch) => touch.holder === holder)) return;
    const touch = new Touch(holder, Vec3.from(point));
    this.touches.set(id, touch);
    this.send(TOUCH_START, touch);
  }

  pointerMove(id: number, point: Point): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    if (!touch.holder.activeInHierarchy) this.handOn(touch);
    touch.moveTo(Vec3.from(point));
    this.send(TOUCH_MOVE, touch);
  }

  pointerUp(id: number, point: Point): void {
    const touch = this.touches.get(id);
    if (touch) {
      this.touches.delete(id);
      touch.moveTo(Vec3.from(point));
      this.send(isTap(touch) ? TOUCH_END : TOUCH_CANCEL, touch);
    }
    this.events.emit(EngineEvent.POINTER_UP);
  }

  pointerCancel(id: number): void {
    const touch = this.touches.get(id);
    this.touches.delete(id);
    if (touch) this.send(TOUCH_CANCEL, touch);
  }

  /** Gives a touch to an ancestor of its holder, as when a drag on a button turns out to scroll its list. */
  takeOver(touch: Touch, ancestor: Node): void {
    const { holder } = touch;
    touch.holder = ancestor;
    if (holder !== ancestor) holder.dispatchEvent(new TouchEvent(TOUCH_CANCEL, touch), ancestor);
  }

  /** The mouse is at the point, or has left the screen. */
  hover(point: Point | undefined): void {
    const before = this.hovered;
    this.hovered = [];
    for (let node = point && this.pick(point, MOUSE_EVENTS); point && node; node = node.parent) {
      if (node.containsWorldPoint(point)) this.hovered.push(node);
    }
    for (const node of before) if (!this.hovered.includes(node)) node.emit(MOUSE_LEAVE);
    for (const node of this.hovered) if (!before.includes(node)) node.emit(MOUSE_ENTER);
  }

  wheel(point: Point, amount: number): void {
    this.pick(point, MOUSE_EVENTS)?.dispatchEvent(new WheelEvent(amount));
  }

  /** The topmost active node under the point that listens for one of the events. Opacity plays no part. */
  pick(point: Point, types: readonly string[] = TOUCH_EVENTS, node = this.stage): Node | undefined {
    if (!node.active || hides(node, point)) return undefined;
    for (let index = node.children.length - 1; index >= 0; index--) {
      const found = this.pick(point, types, node.children[index]);
      if (found) return found;
    }
    return types.some((type) => node.hasListener(type)) && node.containsWorldPoint(point) ? node : undefined;
  }

  /** A row that went back to its pool under the finger leaves the touch to its list. */
  private handOn(touch: Touch): void {
    const heir = touch.ancestors.find((node) => node.activeInHierarchy);
    if (!heir) return;
    touch.mayTap = false;
    this.takeOver(touch, heir);
  }

  /** A holder that was hidden meanwhile still learns that its touch is over. */
  private send(type: string, touch: Touch): void {
    if (touch.holder.activeInHierarchy || type === TOUCH_CANCEL)
      touch.holder.dispatchEvent(new TouchEvent(type, touch));
  }
}

function hides(node: Node, point: Point): boolean {
  const mask = node.getComponent(Mask);
  return mask?.enabled === true && !node.containsWorldPoint(point);
}

function isTap({ holder, location, startBox, mayTap }: Touch): boolean {
  if (!mayTap || !holder.activeInHierarchy) return false;
  for (let ancestor = holder.parent; ancestor; ancestor = ancestor.parent) if (hides(ancestor, location)) return false;
  if (holder.containsWorldPoint(location)) return true;
  // A pressed button shrinks away from under the finger. Its old box counts, unless it has gone elsewhere.
  const { x, y, width, height } = holder.worldBox;
  return rectContains(startBox, location) && rectContains(startBox, { x: x + width / 2, y: y + height / 2 });
}
