import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import { Layout } from '#engine/ui/Layout';
import { ScrollEvent } from '#engine/ui/ScrollEvent';
import { ScrollView } from '#engine/ui/ScrollView';
import { discard } from '../core/discard';
import { ViewLogic } from '../core/ViewLogic';
import type { DynamicScrollItemViewLogic } from './DynamicScrollItemViewLogic';

export enum Direction {
  /** New items come at the bottom, which is the list's beginning. */
  TOP_TO_BOTTOM = 1,
  BOTTOM_TO_TOP = 2,
}

/**
 * A scrolling list that draws only the items within its mask, and offers a button back to its beginning.
 * The content is a child of the mask; both are anchored at their top edges, or both at their bottom edges.
 */
export class DynamicScrollContainerViewLogic<
  Item extends DynamicScrollItemViewLogic = DynamicScrollItemViewLogic,
> extends ViewLogic {
  /** How far from the beginning the button appears. */
  static readonly THRESHOLD_SCROLL_BUTTON = 100;
  /** Milliseconds. */
  static readonly TIME_TO_BEGINNING = 400;

  private _items: Item[] = [];
  private readonly scrollView = this.viewData.requireComponent(ScrollView);
  private referenceHeight = 0;

  constructor(
    node: Node,
    readonly container: Node,
    private readonly mask: Node,
    private readonly toBeginningButton: Node | undefined,
    private readonly direction: Direction,
  ) {
    super(node);
    node.on(ScrollEvent.SCROLLING, this.updateVisibility, this);
    mask.on(NodeEventType.SIZE_CHANGED, this.updateMaskSize, this);
    if (toBeginningButton) this.onTap(toBeginningButton, this.onToBeginningClicked);
    this.updateLayout();
    this.updateVisibility();
  }

  /** On a scroll view whose content is at "Mask/Content". */
  static over<Item extends DynamicScrollItemViewLogic>(
    scrollView: Node,
    direction: Direction,
    toBeginningButton?: Node,
  ): DynamicScrollContainerViewLogic<Item> {
    const mask = scrollView.require('Mask');
    return new DynamicScrollContainerViewLogic(scrollView, mask.require('Content'), mask, toBeginningButton, direction);
  }

  get items(): readonly Item[] {
    return this._items;
  }

  get penultimateItem(): Item | undefined {
    return this._items.at(-2);
  }

  getItemByIndex(index: number): Item | undefined {
    return this._items[index];
  }

  addItem(item: Item): void {
    this._items.push(item);
    this.container.addChild(item.viewData);
  }

  addItemAt(item: Item, index: number): void {
    this._items.splice(index, 0, item);
    this.container.insertChild(item.viewData, index);
  }

  removeItem(id: Item['id']): void {
    this.removeItemByIndex(this._items.findIndex((item) => item.id === id));
  }

  /** The item is the caller's again, to pool or to destroy. */
  removeItemByIndex(index: number): void {
    if (index >= 0) this._items.splice(index, 1)[0]?.viewData.removeFromParent();
  }

  /** Also takes out the children that are no items, such as separators. */
  clear(destroy = false): void {
    if (destroy) for (const item of this._items) discard(item);
    this._items = [];
    this.container.removeAllChildren();
  }

  /** Lays out, and notes the height from which `fixScroll` measures growth. */
  updateLayout(): void {
    this.layOut();
    this.referenceHeight = this.container.height;
  }

  updateVisibility(): void {
    const { y, height } = this.mask.box;
    const band = { top: y + height, bottom: y };
    for (const item of this._items) item.setVisible(item.intersectsBounds(band));
    if (this.toBeginningButton) this.toBeginningButton.active = this.isAwayFromBeginning();
  }

  updateMaskSize(): void {
    this.scrollView.stopAutoScroll();
    this.container.setPosition(0, 0);
    this.updateVisibility();
  }

  scrollAfterNewItem(): void {
    this.layOut();
    this.scrollView.stopAutoScroll();
    this.scrollToBeginning();
  }

  /** After items were added below: the view goes on showing the same items, also in the middle of a fling. */
  fixScroll(): void {
    const { scrollView, container } = this;
    if (scrollView.isAutoScrolling) {
      this.layOut();
      // Growth lifts the content's top edge only as far as the content is not anchored there.
      const lift = (container.height - this.referenceHeight) * (1 - container.anchorY);
      scrollView.shiftAutoScroll({ x: 0, y: -lift });
    } else {
      scrollView.scrollToOffset(scrollView.getScrollOffset());
    }
    this.updateVisibility();
  }

  /** After the caller has moved the content itself: a running movement goes on from the new place. */
  fixAutoScroll(newY: number, oldY: number): void {
    this.scrollView.shiftAutoScroll({ x: 0, y: newY - oldY });
    this.updateVisibility();
  }

  scrollToBeginning(seconds?: number): void {
    if (this.direction === Direction.TOP_TO_BOTTOM) this.scrollView.scrollToBottom(seconds);
    else this.scrollView.scrollToTop(seconds);
    this.updateVisibility();
  }

  scrollToTop(seconds?: number): void {
    this.scrollView.scrollToTop(seconds);
    this.updateVisibility();
  }

  /** @param y from the content's top */
  scrollToOffset(y: number): void {
    this.scrollView.scrollToOffset({ x: 0, y });
    this.updateVisibility();
  }

  /** @param y from 0 at the bottom to 1 at the top */
  scrollTo(y: number): void {
    this.scrollView.scrollTo({ x: 0, y });
    this.updateVisibility();
  }

  stopScroll(): void {
    this.scrollView.stopAutoScroll();
    this.updateVisibility();
  }

  private layOut(): void {
    this.container.requireComponent(Layout).updateLayout();
  }

  private onToBeginningClicked(): void {
    this.scrollToBeginning(DynamicScrollContainerViewLogic.TIME_TO_BEGINNING / 1000);
  }

  private isAwayFromBeginning(): boolean {
    const { y, anchorY, height } = this.container;
    const sign = 1 - 2 * anchorY;
    const fromAnchoredEnd = -y * sign;
    const beginsAtFarEnd = sign === (this.direction === Direction.TOP_TO_BOTTOM ? -1 : 1);
    const distance = beginsAtFarEnd ? height - this.viewData.height - fromAnchoredEnd : fromAnchoredEnd;
    return distance > DynamicScrollContainerViewLogic.THRESHOLD_SCROLL_BUTTON;
  }
}
