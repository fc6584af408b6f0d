import type { Node } from '#engine/core/Node';
import { ScrollEvent } from '#engine/ui/ScrollEvent';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { AbstractLeaderboardLineViewVO } from '#game/model/leaderboard/vo/AbstractLeaderboardLineViewVO';
import type { BaseLeaderboardViewVO } from '#game/model/leaderboard/vo/BaseLeaderboardViewVO';
import type { RankRange } from '#game/model/leaderboard/vo/RankRange';
import { Event, eventName } from '#game/utils/Event';
import { NodePool } from '#game/utils/NodePool';
import { showIfPresent } from '#game/view/vl/core/optionalParts';
import { discard, recycle } from '../core/discard';
import { ViewLogic } from '../core/ViewLogic';
import { Direction, DynamicScrollContainerViewLogic } from '../scroll/DynamicScrollContainerViewLogic';
import { AbstractLeaderboardLineViewLogic } from './AbstractLeaderboardLineViewLogic';

const TOP_AMOUNT = 3;
/** From one line to the next. */
const LINE_OFFSET = 133;
/** A range reaches this far beyond its nearest rank. */
const SCROLL_PAGE_AMOUNT = 10;
const SCROLL_CONTAINER_LIMIT = 30;
const POOL_SIZE = 50;

/**
 * The list under every ranking: the top three, pinned if there is a "PinnedContainer", over a window of consecutive
 * ranks that slides as the player scrolls. Its owner answers each `SCROLLED_TO_LOAD` with one `addLines`.
 */
export abstract class AbstractLeaderboardViewLogic<
  Data extends AbstractLeaderboardLineViewVO = AbstractLeaderboardLineViewVO,
  Line extends AbstractLeaderboardLineViewLogic<Data> = AbstractLeaderboardLineViewLogic<Data>,
> extends ViewLogic {
  static readonly INFO_CLICKED = eventName<string>('infoClicked');
  static readonly SCROLLED_TO_LOAD = eventName<RankRange>('scrollToLoad');

  /** The path of a loaded prefab. */
  protected abstract readonly _linePrefab: string;
  /** For a list in which the player's line has a prefab of its own. */
  protected readonly _myLinePrefab: string | undefined;
  /** The top three, then the window. */
  protected readonly _lines: Line[] = [];

  private readonly _scrollContainer: DynamicScrollContainerViewLogic<Line>;
  private readonly pinnedContainer = this.viewData.find('PinnedContainer');
  private _pool: NodePool | undefined;
  private _myLinePool: NodePool | undefined;
  /** Every rank below the top three that has been seen: consecutive ranks, with the window among them. */
  private cache: readonly Data[] = [];
  private size: number | undefined;
  /** A range is on its way. */
  private _locked = false;
  /** The window of a paged ranking is new, and has not been in sight yet. */
  private isUnseen = false;

  constructor(node: Node) {
    super(node);
    const scrollView = node.require('ScrollView');
    const layout = scrollView.require('Layout');
    const { TOP_TO_BOTTOM } = Direction;
    this._scrollContainer = new DynamicScrollContainerViewLogic(
      scrollView,
      layout,
      scrollView,
      undefined,
      TOP_TO_BOTTOM,
    );
    scrollView.on(ScrollEvent.TO_TOP, this.onScrollTop, this);
    scrollView.on(ScrollEvent.TO_BOTTOM, this.onScrollBottom, this);
  }

  setLines({ lines, size }: BaseLeaderboardViewVO<Data>): void {
    this.discardLines();
    for (const [index, data] of lines.entries()) {
      const line = this.createLine(data);
      this._lines.push(line);
      if (index < TOP_AMOUNT && this.pinnedContainer) {
        line.setVisible(true);
        this.pinnedContainer.addChild(line.viewData);
      } else {
        this._scrollContainer.addItem(line);
      }
    }
    this.cache = lines.slice(TOP_AMOUNT);
    this.size = size;
    this.isUnseen = size !== undefined;
    showIfPresent(this.viewData, 'NoLines', lines.length === 0);
    this.updateScrollView();
  }

  /** A range that no longer borders on the window, since the list was emptied or refilled, would leave a gap. */
  addLines(range?: BaseLeaderboardViewVO<Data> | null): void {
    this._locked = false;
    const lines = range?.lines ?? [];
    if (lines.length === 0 || this._lines.length === 0) return;
    if (lines[0].rank - 1 === this.lastRank) this.cache = [...this.cache, ...lines];
    else if (lines[lines.length - 1].rank + 1 === this.firstRank) this.cache = [...lines, ...this.cache];
    else return;
    this.addAdditionalLines(lines);
  }

  /** Empties the list, which can be filled again. */
  destroy(): void {
    this.discardLines();
    this.updateScrollView();
  }

  updateState(): void {
    if (this.viewData.active) this.updateScrollView();
  }

  protected abstract createLineViewLogic(node: Node): Line;

  protected registerLineEvents(line: Line): void {
    this.forward(line, AbstractLeaderboardLineViewLogic.INFO_CLICKED, AbstractLeaderboardViewLogic.INFO_CLICKED);
  }

  /** Of the window. */
  private get firstRank(): number | undefined {
    return this._lines.at(TOP_AMOUNT)?.rank;
  }

  private get lastRank(): number | undefined {
    return this._lines.at(-1)?.rank;
  }

  private onScrollTop(): void {
    const { firstRank, size } = this;
    if (size === undefined || firstRank === undefined || firstRank <= TOP_AMOUNT + 1) return;
    this.requestData([Math.max(firstRank - 1 - SCROLL_PAGE_AMOUNT, TOP_AMOUNT + 1), firstRank - 1]);
  }

  private onScrollBottom(): void {
    const { lastRank, size } = this;
    if (size === undefined || lastRank === undefined || lastRank >= size) return;
    this.requestData([lastRank + 1, Math.min(lastRank + 1 + SCROLL_PAGE_AMOUNT, size)]);
  }

  private requestData(range: RankRange): void {
    if (this._locked) return;
    const known = this.findLocal(range);
    if (known.length > 0) {
      this.addAdditionalLines(known);
      return;
    }
    this._locked = true;
    this.dispatchEvent(new Event(AbstractLeaderboardViewLogic.SCROLLED_TO_LOAD, range));
  }

  private findLocal([from, to]: RankRange): Data[] {
    return this.cache.filter(({ rank }) => from <= rank && rank <= to);
  }

  /** Slides the window, and the content against it, so that the lines on screen stay where they are. */
  private addAdditionalLines(records: readonly Data[]): void {
    const isAbove = records[0].rank < (this.firstRank ?? 0);
    const surplus = Math.max(this._lines.length + records.length - TOP_AMOUNT - SCROLL_CONTAINER_LIMIT, 0);
    this.insertLines(isAbove ? TOP_AMOUNT : this._lines.length, records);
    this.removeLines(isAbove ? this._lines.length - surplus : TOP_AMOUNT, surplus);

    const { container } = this._scrollContainer;
    const before = container.y;
    container.y += (isAbove ? records.length : -surplus) * LINE_OFFSET;
    this._scrollContainer.updateLayout();
    this._scrollContainer.fixAutoScroll(container.y, before);
  }

  private insertLines(position: number, records: readonly Data[]): void {
    const lines = records.map((data) => this.createLine(data));
    const start = position - (this.pinnedContainer?.children.length ?? 0);
    this._lines.splice(position, 0, ...lines);
    for (const [index, line] of lines.entries()) this._scrollContainer.addItemAt(line, start + index);
  }

  /** By place, not by id: somebody who moved between two answers stands in the list twice. */
  private removeLines(position: number, count: number): void {
    for (const line of this._lines.splice(position, count)) {
      this._scrollContainer.removeItemByIndex(this._scrollContainer.items.indexOf(line));
      recycle(line, this.poolFor(line));
    }
  }

  private discardLines(): void {
    this._scrollContainer.clear();
    this.pinnedContainer?.removeAllChildren();
    for (const line of this._lines.splice(0)) discard(line);
  }

  private createLine(data: Data): Line {
    const line = this.createLineViewLogic(this.poolFor(data).get());
    this.registerLineEvents(line);
    line.setData(data);
    return line;
  }

  private poolFor({ isMy }: { isMy: boolean }): NodePool {
    if (isMy && this._myLinePrefab) {
      this._myLinePool ??= new NodePool(BundleAssetsLoader.requirePrefab(this._myLinePrefab), 1);
      return this._myLinePool;
    }
    this._pool ??= new NodePool(BundleAssetsLoader.requirePrefab(this._linePrefab), POOL_SIZE);
    return this._pool;
  }

  private updateScrollView(): void {
    this._scrollContainer.updateLayout();
    this._scrollContainer.fixScroll();
    if (this.isUnseen && this.viewData.activeInHierarchy) this.revealMyLine();
  }

  /** The offset of an earlier window means nothing in a new one, which opens at the player's line. */
  private revealMyLine(): void {
    const { items, viewData: view } = this._scrollContainer;
    const index = items.findIndex(({ isMy }) => isMy);
    this.isUnseen = false;
    this._scrollContainer.scrollToOffset((index + 0.5) * LINE_OFFSET - view.height / 2);
  }
}
