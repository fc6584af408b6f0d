import { Canvas } from '../2d/Canvas';
import { Component } from '../core/Component';
import { engine } from '../core/Engine';
import { EngineEvent, NodeEventType } from '../core/events';
import type { Node } from '../core/Node';
import { watchFields } from '../core/watchFields';
import type { Rect } from '../math/geometry';

const { SIZE_CHANGED, ANCHOR_CHANGED, PARENT_CHANGED } = NodeEventType;

type Margin = number | undefined;

/**
 * Holds its node at distances from its parent's edges or centre; two opposite edges stretch it. A top-level node is
 * held to the screen. It acts when a size or a margin changes, never in between, and pays no heed to the node's scale,
 * so moves and pops can be animated.
 */
export class Widget extends Component {
  top: Margin = undefined;
  bottom: Margin = undefined;
  left: Margin = undefined;
  right: Margin = undefined;
  /** From the parent's centre to the node's, rightward and upward. An edge on the same axis goes first. */
  centerX: Margin = undefined;
  centerY: Margin = undefined;

  private followed: Node | undefined;
  private aligning = false;

  static {
    watchFields(Widget, ['top', 'bottom', 'left', 'right', 'centerX', 'centerY'], (widget) => {
      if (widget.followed) widget.align();
    });
  }

  /** Aligns the enabled widgets of the node and of everything below it, shown or not. */
  static alignTree(root: Node): void {
    for (const widget of root.getComponentsInChildren(Widget)) if (widget.enabled) widget.align();
  }

  /** Aligns now, also while disabled or hidden. */
  align(): void {
    const { node } = this;
    // A canvas covers the screen by itself.
    if (this.aligning || !node.parent || node.getComponent(Canvas)) return;
    const area = areaOf(node.parent);
    this.aligning = true;
    node.setContentSize(
      stretch(area.width, this.left, this.right) ?? node.width,
      stretch(area.height, this.bottom, this.top) ?? node.height,
    );
    // Read only now: a wrapping label answers a new width with a new height.
    const x = lowEdge(area.width - node.width, this.left, this.right, this.centerX);
    const y = lowEdge(area.height - node.height, this.bottom, this.top, this.centerY);
    node.setPosition(
      x === undefined ? node.x : area.x + x - node.box.x,
      y === undefined ? node.y : area.y + y - node.box.y,
    );
    this.aligning = false;
  }

  /** A tree loads from the top down, so what loads further down can already measure its ancestors. */
  protected override onLoad(): void {
    if (this.enabled) this.align();
  }

  protected override onEnable(): void {
    this.node.on(SIZE_CHANGED, this.align, this);
    this.node.on(ANCHOR_CHANGED, this.align, this);
    this.node.on(PARENT_CHANGED, this.followParent, this);
    this.followParent();
  }

  protected override onDisable(): void {
    this.node.offOwner(this);
    this.followed?.offOwner(this);
    this.followed = undefined;
  }

  private followParent(): void {
    const { parent } = this.node;
    this.followed?.offOwner(this);
    this.followed = parent && isTopLevel(parent) ? engine.scenes.stage : parent;
    for (const type of [SIZE_CHANGED, ANCHOR_CHANGED, EngineEvent.CANVAS_RESIZE])
      this.followed?.on(type, this.align, this);
    this.align();
  }
}

const isTopLevel = (parent: Node): boolean => parent === engine.scenes.stage || parent === engine.scenes.current;

const areaOf = (parent: Node): Rect => (isTopLevel(parent) ? { x: 0, y: 0, ...engine.view.visibleSize } : parent.box);

const stretch = (length: number, low: Margin, high: Margin): number | undefined =>
  low === undefined || high === undefined ? undefined : Math.max(length - low - high, 0);

/** From the area's left or bottom edge to the node's. `room` is what the node leaves of the area's length. */
function lowEdge(room: number, low: Margin, high: Margin, center: Margin): number | undefined {
  if (low !== undefined) return low;
  if (high !== undefined) return room - high;
  return center === undefined ? undefined : room / 2 + center;
}
