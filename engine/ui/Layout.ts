import { Component } from '../core/Component';
import { NodeEventType } from '../core/events';
import type { Node } from '../core/Node';
import { watchFields } from '../core/watchFields';
import { TextComponent } from '../text/TextComponent';

const { SIZE_CHANGED, ANCHOR_CHANGED, CHILDREN_CHANGED } = NodeEventType;

/** A row sets only its children's x and a column only their y. A grid fills rows as wide as the node. */
type LayoutType = 'row' | 'column' | 'grid';

/**
 * Lines up the active children of its node by their unscaled sizes, once in a frame in which any of that changed.
 * Whoever needs places or sizes sooner calls `updateLayout`.
 */
export class Layout extends Component {
  type: LayoutType = 'column';
  /** The node takes the length of what it holds: a row its width, the others their height. */
  fitChildren = true;
  spacingX = 0;
  spacingY = 0;
  paddingTop = 0;
  paddingBottom = 0;
  paddingLeft = 0;
  paddingRight = 0;
  rightToLeft = false;
  bottomToTop = false;

  private readonly watched = new Set<Node>();
  private resizing = false;

  static {
    const unsettle = (layout: Layout) => layout.requestSettle();
    watchFields(Layout, ['type', 'fitChildren', 'spacingX', 'spacingY', 'rightToLeft', 'bottomToTop'], unsettle);
    watchFields(Layout, ['paddingTop', 'paddingBottom', 'paddingLeft', 'paddingRight'], unsettle);
  }

  /** Lays out the texts and enabled layouts of a tree now, from the inside out, whether the tree is shown or not. */
  static updateTree(root: Node): void {
    for (const child of root.children) if (child.active) Layout.updateTree(child);
    for (const component of root.components) {
      if (!component.enabled) continue;
      if (component instanceof TextComponent) component.layoutNow();
      else if (component instanceof Layout) component.arrange();
    }
  }

  /** Lays out now, after whatever is nested in the node; also while disabled or hidden. */
  updateLayout(): void {
    Layout.updateTree(this.node);
    if (!this.enabled) this.arrange();
  }

  override settle(): void {
    this.watch(this.node.children);
    this.arrange();
  }

  protected override onEnable(): void {
    this.node.on(CHILDREN_CHANGED, this.requestSettle, this);
    this.node.on(ANCHOR_CHANGED, this.requestSettle, this);
    this.node.on(SIZE_CHANGED, this.onResized, this);
    this.requestSettle();
  }

  protected override onDisable(): void {
    this.node.offOwner(this);
    this.watch([]);
  }

  private onResized(): void {
    if (!this.resizing) this.requestSettle();
  }

  private watch(children: readonly Node[]): void {
    const current = new Set(children);
    for (const child of this.watched) {
      if (current.delete(child)) continue;
      child.offOwner(this);
      this.watched.delete(child);
    }
    for (const child of current) {
      child.on(SIZE_CHANGED, this.requestSettle, this);
      child.on(ANCHOR_CHANGED, this.requestSettle, this);
      this.watched.add(child);
    }
  }

  private arrange(): void {
    const children = this.node.children.filter((child) => child.active);
    if (this.type === 'row') {
      const widths = children.map(({ width }) => width);
      this.fit('width', this.paddingLeft + lengthOf(widths, this.spacingX) + this.paddingRight);
      this.placeAcross(children);
    } else if (this.type === 'column') {
      this.placeDown(children.map((child) => [child]));
    } else {
      const rows = this.breakIntoRows(children);
      this.placeDown(rows);
      for (const row of rows) this.placeAcross(row);
    }
  }

  private fit(dimension: 'width' | 'height', length: number): void {
    if (!this.fitChildren) return;
    this.resizing = true;
    this.node[dimension] = length;
    this.resizing = false;
  }

  private placeAcross(row: readonly Node[]): void {
    const { x, width } = this.node.box;
    let used = 0;
    for (const child of row) {
      const left = this.rightToLeft ? width - this.paddingRight - used - child.width : this.paddingLeft + used;
      child.x = x + left - child.box.x;
      used += child.width + this.spacingX;
    }
  }

  /** The children of a row are centred on its tallest. */
  private placeDown(rows: readonly Node[][]): void {
    const heights = rows.map((row) => Math.max(...row.map(({ height }) => height)));
    this.fit('height', this.paddingTop + lengthOf(heights, this.spacingY) + this.paddingBottom);
    const { y, height } = this.node.box;
    let used = 0;
    rows.forEach((row, index) => {
      const bottom = this.bottomToTop ? this.paddingBottom + used : height - this.paddingTop - used - heights[index];
      for (const child of row) child.y = y + bottom + (heights[index] - child.height) / 2 - child.box.y;
      used += heights[index] + this.spacingY;
    });
  }

  private breakIntoRows(children: readonly Node[]): Node[][] {
    const room = this.node.width - this.paddingLeft - this.paddingRight;
    const rows: Node[][] = [];
    let used = Number.POSITIVE_INFINITY;
    for (const child of children) {
      if (used + child.width > room) {
        rows.push([]);
        used = 0;
      }
      rows[rows.length - 1].push(child);
      used += child.width + this.spacingX;
    }
    return rows;
  }
}

const lengthOf = (lengths: readonly number[], spacing: number): number =>
  lengths.reduce((sum, length) => sum + length, 0) + spacing * Math.max(lengths.length - 1, 0);
