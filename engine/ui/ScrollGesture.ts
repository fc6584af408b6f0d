import { engine } from '../core/Engine';
import { NodeEventType } from '../core/events';
import type { Node } from '../core/Node';
import type { Touch } from '../input/Touch';
import type { TouchEvent } from '../input/TouchEvent';
import { clamp } from '../math/scalar';
import { Vec3 } from '../math/Vec3';
import { VelocityTracker } from './VelocityTracker';

// In screen pixels, and screen pixels a second: a finger is as big on every screen.
const SLOP = 8;
const MIN_FLING = 50;
const MAX_FLING = 6000;
const CATCH_SPEED = 40;

/** What a gesture moves. Distances and speeds are in the space of `node`. */
interface Draggable {
  readonly node: Node;
  scrollsAlong(key: 'x' | 'y'): boolean;
  /** The speed of content that moves by itself. */
  speed(): number;
  grab(): void;
  drag(distance: Vec3): void;
  release(velocity: Vec3): void;
}

/** The gestures that are listening, by their node, so that one can yield to another nested in it. */
const listening = new WeakMap<Node, ScrollGesture>();

/** Tells drags from taps over a node. A tap reaches whatever was tapped; a drag is taken away from it. */
export class ScrollGesture {
  private touch: Touch | undefined;
  private tracker = new VelocityTracker();
  private _isDragging = false;

  constructor(private readonly target: Draggable) {}

  get isDragging(): boolean {
    return this._isDragging;
  }

  listen(): void {
    const { node } = this.target;
    listening.set(node, this);
    node.on(NodeEventType.TOUCH_START, this.onStart, this, true);
    node.on(NodeEventType.TOUCH_MOVE, this.onMove, this, true);
    node.on(NodeEventType.TOUCH_END, this.onEnd, this, true);
    node.on(NodeEventType.TOUCH_CANCEL, this.onEnd, this, true);
  }

  stopListening(): void {
    listening.delete(this.target.node);
    this.target.node.offOwner(this);
    this.touch = undefined;
    this._isDragging = false;
  }

  private onStart(event: TouchEvent): void {
    const { touch } = event;
    // A second finger neither steals a drag nor presses what passes under it.
    if (this._isDragging) {
      this.withhold(event);
      return;
    }
    this.touch = touch;
    this.tracker = new VelocityTracker();
    this.tracker.add(engine.clock.now(), touch.location);
    if (this.target.speed() * engine.view.scale < CATCH_SPEED) return;
    // A finger put on a moving list means "stop", not "press this".
    this.withhold(event);
    this.grab();
  }

  private onMove(event: TouchEvent): void {
    const { touch } = event;
    if (touch !== this.touch) return;
    this.tracker.add(engine.clock.now(), touch.location);
    const distance = this._isDragging ? touch.delta : this.tryToTakeOver(event);
    if (!distance) return;
    event.stopPropagation();
    this.target.drag(this.toLocal(distance));
  }

  private onEnd(event: TouchEvent): void {
    // A nested view that takes the touch over cancels it only below itself, so this is the real end.
    if (event.touch !== this.touch) return;
    this.touch = undefined;
    if (!this._isDragging) return;
    this._isDragging = false;
    event.stopPropagation();
    this.tracker.add(engine.clock.now(), event.touch.location);
    const { x, y } = this.tracker.velocity;
    this.target.release(this.toLocal(new Vec3(flingSpeed(x), flingSpeed(y))));
  }

  /** Gives the way beyond the slop, so that the content does not jump as the drag begins. */
  private tryToTakeOver({ touch, target }: TouchEvent): Vec3 | undefined {
    const way = touch.location.sub(touch.startLocation);
    const mainAxis = Math.abs(way.x) > Math.abs(way.y) ? 'x' : 'y';
    const slop = SLOP / engine.view.scale;
    const [x, y] = (['x', 'y'] as const).map((key) =>
      this.target.scrollsAlong(key) ? way[key] - clamp(way[key], -slop, slop) : 0,
    );
    if ((x === 0 && y === 0) || this.yieldsToNested(target, mainAxis)) return undefined;
    engine.input.takeOver(touch, this.target.node);
    this.grab();
    return new Vec3(x, y);
  }

  private yieldsToNested(from: Node, axis: 'x' | 'y'): boolean {
    for (let node: Node | undefined = from; node && node !== this.target.node; node = node.parent) {
      const nested = listening.get(node);
      if (nested && (nested._isDragging || nested.target.scrollsAlong(axis))) return true;
    }
    return false;
  }

  /** Takes a touch as it starts, before the node under it has heard of it. */
  private withhold(event: TouchEvent): void {
    event.touch.holder = this.target.node;
    event.stopPropagation();
  }

  private grab(): void {
    this._isDragging = true;
    this.target.grab();
  }

  private toLocal(worldDistance: Vec3): Vec3 {
    const { node } = this.target;
    return node.toLocal(worldDistance).sub(node.toLocal(Vec3.ZERO));
  }
}

function flingSpeed(speed: number): number {
  const { scale } = engine.view;
  return Math.abs(speed) * scale < MIN_FLING ? 0 : clamp(speed, -MAX_FLING / scale, MAX_FLING / scale);
}
