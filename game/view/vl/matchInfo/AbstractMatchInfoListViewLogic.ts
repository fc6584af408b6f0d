import { Layout } from '#engine/ui/Layout';
import type { MatchInfoWindowVO } from '#game/model/matchInfo/vo/MatchInfoWindowVO';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { Direction, DynamicScrollContainerViewLogic } from '#game/view/vl/scroll/DynamicScrollContainerViewLogic';
import type { DynamicScrollItemViewLogic } from '#game/view/vl/scroll/DynamicScrollItemViewLogic';

/** A page of the rules window: a list of lines. */
export abstract class AbstractMatchInfoListViewLogic extends ViewLogic {
  private readonly list = DynamicScrollContainerViewLogic.over(
    this.viewData.require('ScrollView'),
    Direction.TOP_TO_BOTTOM,
  );

  setData(data: MatchInfoWindowVO): void {
    this.clear();
    for (const line of this.createLines(data)) this.list.addItem(line);
    this.layOut();
  }

  setShown(isShown: boolean): void {
    this.viewData.active = isShown;
    if (isShown) this.layOut();
  }

  clear(): void {
    this.list.clear(true);
  }

  protected abstract createLines(data: MatchInfoWindowVO): DynamicScrollItemViewLogic[];

  /** A line is as high as its text, so the lines come before the list. */
  private layOut(): void {
    Layout.updateTree(this.list.container);
    this.list.scrollToTop();
  }
}
