import { Easing } from '@tweenjs/tween.js';
import type { Timer } from '#engine/core/Clock';
import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import type { Prefab } from '#engine/prefab/Prefab';
import type { Layout } from '#engine/ui/Layout';
import { ScrollEvent } from '#engine/ui/ScrollEvent';
import type { ScrollView } from '#engine/ui/ScrollView';
import { Widget } from '#engine/ui/Widget';
import { TweenViewAction } from '../vl/actions/TweenViewAction';
import { TweenViewActionVO } from '../vl/actions/TweenViewActionVO';
import type { ViewAction } from '../vl/actions/ViewAction';
import { inTurn, run } from '../vl/actions/viewSteps';
import { TweenableNodeViewLogic } from '../vl/core/TweenableNodeViewLogic';
import { MultiSpriteComponent } from './MultiSpriteComponent';

export enum CarouselDirection {
  LEFT = -1,
  RIGHT = 1,
}

/** How far the content may stray from the middle, in items, before the item at its far end is brought round. */
const LOOP_LIMIT = 1.5;

/**
 * An endless row that snaps to its items, with page dots and an automatic advance. An item's id is its place among
 * the content's active children at load. View and content are anchored at their centres.
 */
export class LoopCarouselComponent extends Component {
  /** A fling that moves no more than this in a frame is cut short, and the row snaps. */
  scrollStopThreshold = 2;
  /** Seconds, like the next. */
  scrollSnapTime = 0.4;
  scrollToItemTime = 0.5;
  /** At least 2: so many items fill the view's width exactly. */
  itemsOnScreen = 3;
  /** A page dot, with a `MultiSpriteComponent` of the passive and the active look. */
  scrollIndicatorPrefab: Prefab | undefined = undefined;
  indicatorContainer: Node | undefined = undefined;
  /** The row layout of the content. */
  layout!: Layout;
  scrollView!: ScrollView;
  backgroundScrollEnabled = false;
  intervalMs = 1000;
  direction = CarouselDirection.RIGHT;

  private items: readonly Node[] = [];
  private dots: readonly MultiSpriteComponent[] = [];
  private itemOffset = 0;
  private selectedId = -1;
  private lastInertialOffset = 0;
  private isSnapping = false;
  /** A finger is down that has not begun to drag. */
  private isHeld = false;
  private action: ViewAction | undefined;
  private timer: Timer | undefined;

  getItem(index: number): Node | undefined {
    return this.items[index];
  }

  getItems(): readonly Node[] {
    return this.items;
  }

  getSelectedId(): number {
    return this.selectedId;
  }

  getSelectedItem(): Node | undefined {
    return this.items[this.selectedId];
  }

  scrollToItem(index: number, immediate = false, seconds = this.scrollToItemTime): void {
    this.action?.stop();
    // Left running, a fling would fight the scroll for the content's place.
    this.scrollView.stopAutoScroll();
    const delta = -this.items[index].x - this.content.x;
    if (immediate) {
      this.content.x += delta;
      this.onScrolling();
      return;
    }
    // Relative steps keep the shifts that the loop makes on the way.
    const move = new TweenViewActionVO(
      new TweenableNodeViewLogic(this.content),
      { xBy: delta },
      seconds * 1000,
      Easing.Quadratic.InOut,
    );
    this.action = inTurn(
      new TweenViewAction({ ...move, onUpdateCallback: () => this.onScrolling() }),
      run(() => {
        this.isSnapping = false;
        this.armTimer();
      }),
    );
    this.action.play();
  }

  lock(): void {
    this.scrollView.stopAutoScroll();
    this.setScrollStateEnabled(false);
  }

  unlock(): void {
    this.setScrollStateEnabled(true);
  }

  setScrollStateEnabled(enabled: boolean): void {
    this.scrollView.enabled = enabled;
  }

  reset(): void {
    this.scrollView.stopAutoScroll();
    this.updateLayout();
  }

  resetScrollDots(): void {
    if (!this.scrollIndicatorPrefab) return;
    this.dots = [];
    this.indicatorContainer?.destroyAllChildren();
  }

  updateLayout(): void {
    this.layout.updateLayout();
  }

  /** To be called when the carousel may have been shown or hidden: a hidden one stops advancing for good. */
  updateBackgroundScrollState(): void {
    if (this.node.activeInHierarchy) this.armTimer();
    else this.timer?.cancel();
  }

  protected override onLoad(): void {
    const view = this.scrollView.node;
    view.on(ScrollEvent.SCROLLING, this.onScrolling, this);
    view.on(ScrollEvent.BEGAN, this.onScrollBegan, this);
    view.on(ScrollEvent.ENDED, this.armTimer, this);
    view.on(NodeEventType.TOUCH_START, this.hold, this, true);
    view.on(NodeEventType.TOUCH_END, this.letGo, this, true);
    view.on(NodeEventType.TOUCH_CANCEL, this.letGo, this, true);
    // A short row touches an end just before it is brought round, which would stop a fling.
    this.scrollView.endless = true;
    this.items = this.shownChildren;
    const itemWidth = this.items[0].width;
    view.requireComponent(Widget).align();
    this.layout.spacingX = (view.width - itemWidth * this.itemsOnScreen) / (this.itemsOnScreen - 1);
    this.itemOffset = itemWidth + this.layout.spacingX;
    this.updateLayout();
    this.createDots();
    this.scrollToItem(0, true);
    this.armTimer();
  }

  protected override onDestroy(): void {
    this.scrollView.node.offOwner(this);
    this.action?.stop();
    this.timer?.cancel();
  }

  private get content(): Node {
    return this.layout.node;
  }

  /** The layout gives the hidden ones no place, so they can neither be scrolled to nor fill a gap. */
  private get shownChildren(): Node[] {
    return this.content.children.filter((child) => child.active);
  }

  private get isScrollingToItem(): boolean {
    return this.action?.isPlaying() ?? false;
  }

  private createDots(): void {
    const { scrollIndicatorPrefab: prefab, indicatorContainer } = this;
    if (!prefab) return;
    this.dots = this.items.map((_, index) => {
      const dot = prefab.instantiate();
      dot.on(NodeEventType.TOUCH_END, () => this.scrollToItem(index));
      indicatorContainer?.addChild(dot);
      return dot.requireComponent(MultiSpriteComponent);
    });
  }

  /** What one is about to tap must not slip away from under the finger. */
  private hold(): void {
    if (this.scrollView.isDragging) return;
    this.isHeld = true;
    this.action?.stop();
    this.timer?.cancel();
  }

  private letGo(): void {
    if (this.isHeld) this.scrollToItem(this.selectedId);
    this.isHeld = false;
  }

  private onScrollBegan(): void {
    this.isHeld = this.isSnapping = false;
    this.action?.stop();
    this.timer?.cancel();
  }

  private onScrolling(): void {
    const distances = this.items.map((item) => Math.abs(this.content.x + item.x));
    this.selectedId = distances.indexOf(Math.min(...distances));
    this.loop();
    this.snapWhenSlow();
    for (const [index, dot] of this.dots.entries()) dot.selectedSprite = index === this.selectedId ? 1 : 0;
  }

  private loop(): void {
    const { content, itemOffset } = this;
    if (Math.abs(content.x) <= LOOP_LIMIT * itemOffset) return;
    const lacksLeft = content.x > 0;
    if (lacksLeft) this.shownChildren.at(-1)?.setSiblingIndex(0);
    else content.addChild(this.shownChildren[0]);
    const shift = lacksLeft ? -itemOffset : itemOffset;
    content.x += shift;
    this.scrollView.shiftAutoScroll({ x: shift, y: 0 });
    this.updateLayout();
  }

  private snapWhenSlow(): void {
    if (this.isSnapping || !this.scrollView.isAutoScrolling || this.isScrollingToItem) return;
    const offset = this.scrollView.getScrollOffset().x;
    const distance = Math.abs(offset - this.lastInertialOffset);
    this.lastInertialOffset = offset;
    if (distance > this.scrollStopThreshold) return;
    this.isSnapping = true;
    this.scrollToItem(this.selectedId, false, this.scrollSnapTime);
  }

  private armTimer(): void {
    if (!this.backgroundScrollEnabled) return;
    this.timer?.cancel();
    this.timer = engine.clock.after(this.intervalMs, () => this.advance());
  }

  private advance(): void {
    const isBusy = this.isSnapping || this.scrollView.isAutoScrolling || this.isScrollingToItem;
    if (!this.node.activeInHierarchy || isBusy) return;
    this.scrollToItem((this.selectedId + this.items.length + this.direction) % this.items.length);
  }
}
