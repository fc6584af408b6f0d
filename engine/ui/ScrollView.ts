import type { Timer } from '../core/Clock';
import { Component } from '../core/Component';
import { engine } from '../core/Engine';
import { NodeEventType } from '../core/events';
import type { Node } from '../core/Node';
import type { WheelEvent } from '../input/WheelEvent';
import type { Point } from '../math/geometry';
import { Vec3 } from '../math/Vec3';
import { Layout } from './Layout';
import { ScrollAxis } from './ScrollAxis';
import { ScrollEvent } from './ScrollEvent';
import { ScrollGesture } from './ScrollGesture';
import type { Range } from './scrollPhysics';

/** The silence after which a series of wheel events is over. */
const WHEEL_IDLE_MS = 100;

/**
 * Moves `content` within its parent, the view (usually a mask), by drags and the wheel over this node.
 * An offset is how far the content's upper left corner lies left of and above the view's; it is never negative at rest.
 * Content that grows keeps the edge at which it is anchored. Disabled, the view takes no input and scrolls by jumps.
 */
export class ScrollView extends Component {
  content!: Node;
  horizontal = false;
  vertical = true;
  /** Sideways there are no ends: for content whose owner brings it round in a loop. */
  endless = false;
  /** From 0 to 1: how soon a fling dies down. */
  brake = 0.5;
  /** Seconds. */
  bounceDuration = 0.35;

  private _axes: readonly [ScrollAxis, ScrollAxis] | undefined;
  private gesture: ScrollGesture | undefined;
  private wheelTimer: Timer | undefined;
  private lastStepTime = 0;
  private endReached: string | undefined;

  /** Whether the content moves by itself: by inertia, a bounce or a timed scroll. */
  get isAutoScrolling(): boolean {
    return this.axes.some((axis) => axis.motion);
  }

  get isBouncing(): boolean {
    return this.axes.some((axis) => axis.motion?.kind === 'bounce');
  }

  get isDragging(): boolean {
    return this.gesture?.isDragging ?? false;
  }

  getScrollOffset(): Vec3 {
    return new Vec3(...this.axes.map((axis) => axis.offset));
  }

  getMaxScrollOffset(): Vec3 {
    return new Vec3(...this.axes.map((axis) => axis.maxOffset));
  }

  /** Stops short at the content's ends. Without a time it jumps. */
  scrollToOffset(offset: Point, seconds = 0): void {
    this.layOutContent();
    const time = this.enabledInHierarchy && !this.isDragging ? seconds : 0;
    this.move(() => {
      for (const axis of this.scrollingAxes) axis.scrollToOffset(offset[axis.key], time);
    });
    this.runMovement();
  }

  /** Jumps to a share of the way, from (0, 0) at the content's lower left to (1, 1) at its upper right. */
  scrollTo(share: Point): void {
    this.layOutContent();
    const { x, y } = this.getMaxScrollOffset();
    this.scrollToOffset({ x: x * share.x, y: y * (1 - share.y) });
  }

  scrollToTop(seconds = 0): void {
    this.scrollToOffset({ x: this.getScrollOffset().x, y: 0 }, seconds);
  }

  scrollToBottom(seconds = 0): void {
    this.scrollToOffset({ x: this.getScrollOffset().x, y: Number.POSITIVE_INFINITY }, seconds);
  }

  /** Content that is stopped beyond an end is put back before the next picture. */
  stopAutoScroll(): void {
    if (this.isAutoScrolling) this.requestSettle();
    for (const axis of this.axes) axis.stop();
  }

  /** Moves the start of a running movement, and with it all that is left of that movement. */
  shiftAutoScroll(distance: Point): void {
    for (const axis of this.axes) axis.shiftMovement(distance[axis.key]);
  }

  /** Brings resting content back within its boundaries, after its size or the view's has changed. */
  override settle(): void {
    this.layOutContent();
    if (!this.isAutoScrolling && !this.isDragging) this.moveWithinBoundaries();
  }

  /** The y at which content lower than the view rests, given those at which it is wholly inside. */
  protected restingY(inside: Range): number {
    return inside.max;
  }

  /** How far a turn of the wheel moves the content. */
  protected wheelDistance(amount: number): Point {
    return this.vertical ? { x: 0, y: -amount } : { x: amount, y: 0 };
  }

  protected override onEnable(): void {
    this.gesture ??= new ScrollGesture({
      node: this.node,
      scrollsAlong: (key) => this.scrollingAxes.some((axis) => axis.key === key),
      speed: () => Math.hypot(...this.axes.map((axis) => axis.velocity)),
      grab: () => this.begin(),
      drag: (distance) => this.moveForPlayer(distance, (axis) => axis.drag(distance[axis.key])),
      release: (velocity) => this.release(velocity),
    });
    this.gesture.listen();
    this.node.on(NodeEventType.MOUSE_WHEEL, this.onWheel, this);
    for (const node of [this.content, this.content.parent])
      node?.on(NodeEventType.SIZE_CHANGED, this.requestSettle, this);
    this.requestSettle();
  }

  protected override onDisable(): void {
    const wasMoving = this.isAutoScrolling || this.isDragging;
    for (const node of [this.node, this.content, this.content.parent]) node?.offOwner(this);
    this.gesture?.stopListening();
    this.cancelWheel();
    this.stopAutoScroll();
    if (wasMoving && this.node.isValid) this.moveWithinBoundaries();
  }

  private get axes(): readonly [ScrollAxis, ScrollAxis] {
    this._axes ??= [
      new ScrollAxis('x', this.content, this, (inside) => inside.min),
      new ScrollAxis('y', this.content, this, (inside) => this.restingY(inside)),
    ];
    return this._axes;
  }

  private get scrollingAxes(): ScrollAxis[] {
    return this.axes.filter(({ key }) => (key === 'x' ? this.horizontal : this.vertical));
  }

  private layOutContent(): void {
    if (this.content.getComponent(Layout)?.enabled) Layout.updateTree(this.content);
  }

  private begin(): void {
    this.cancelWheel();
    for (const axis of this.axes) axis.stop();
    this.endReached = undefined;
    this.node.emit(ScrollEvent.BEGAN, this);
  }

  private release(velocity: Point): void {
    for (const axis of this.scrollingAxes) axis.release(velocity[axis.key]);
    if (this.isAutoScrolling) this.runMovement();
    else this.end();
  }

  private end(): void {
    this.wheelTimer = undefined;
    this.requestSettle();
    this.node.emit(ScrollEvent.ENDED, this);
  }

  private runMovement(): void {
    if (!this.isAutoScrolling) return;
    this.lastStepTime = engine.clock.now();
    this.schedule(this.step);
  }

  private step(): void {
    if (!this.isAutoScrolling) {
      this.unschedule(this.step);
      return;
    }
    const seconds = (engine.clock.now() - this.lastStepTime) / 1000;
    this.lastStepTime = engine.clock.now();
    const [, vertical] = this.axes;
    const heading = vertical.motion?.kind === 'glide' ? vertical.velocity : 0;
    let cameToRest = false;
    this.move(() => {
      for (const axis of this.axes) axis.advance(seconds);
      cameToRest = !this.isAutoScrolling;
    });
    this.reportEnds(heading);
    if (this.axes.some((axis) => axis.isAtEnd)) {
      this.layOutContent();
      for (const axis of this.axes) axis.passEnd();
      cameToRest = !this.isAutoScrolling;
    }
    if (cameToRest) this.end();
  }

  /** At the end of its way the view leaves the wheel to one around it. */
  private onWheel(event: WheelEvent): void {
    if (this.isBouncing || this.isDragging) return;
    if (this.wheelTimer) this.cancelWheel();
    else this.begin();
    this.wheelTimer = engine.clock.after(WHEEL_IDLE_MS, () => this.end());
    const distance = this.wheelDistance(event.amount);
    if (this.moveForPlayer(distance, (axis) => axis.moveWithinRange(distance[axis.key]))) event.stopPropagation();
  }

  private cancelWheel(): void {
    this.wheelTimer?.cancel();
    this.wheelTimer = undefined;
  }

  private moveWithinBoundaries(): void {
    this.move(() => {
      for (const axis of this.axes) axis.moveWithinRange();
    });
  }

  private moveForPlayer(distance: Point, moveAxis: (axis: ScrollAxis) => void): boolean {
    const moved = this.move(() => this.scrollingAxes.forEach(moveAxis));
    if (this.vertical) this.reportEnds(distance.y);
    return moved;
  }

  private move(change: () => void): boolean {
    const { x, y } = this.content;
    change();
    const moved = x !== this.content.x || y !== this.content.y;
    if (moved) this.node.emit(ScrollEvent.SCROLLING, this);
    return moved;
  }

  /** @param heading positive while the content moves up, toward its bottom end */
  private reportEnds(heading: number): void {
    const { position, range } = this.axes[1];
    if (position > range.min && position < range.max) this.endReached = undefined;
    const atTop = heading < 0 && position <= range.min;
    const atBottom = heading > 0 && position >= range.max;
    const end = atTop ? ScrollEvent.TO_TOP : ScrollEvent.TO_BOTTOM;
    if (!(atTop || atBottom) || end === this.endReached) return;
    this.endReached = end;
    this.node.emit(end, this);
  }
}
