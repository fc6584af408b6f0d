/*
 * Builds a row of pooled buttons from a list of days, scrolls it to the current day and reports a
 * tapped day by its index. Neither `setData` nor a tap highlights a button: that is left to
 * `selectDay`, which has to be called after `setData` because the new buttons start inactive.
 */
import { Layout } from '#engine/ui/Layout';
import { ScrollView } from '#engine/ui/ScrollView';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { GroupScheduleDaysVO } from '#game/model/cup/vo/GroupScheduleDaysVO';
import type { GroupScheduleDayViewVO } from '#game/model/cup/vo/GroupScheduleDayViewVO';
import { Event, eventName } from '#game/utils/Event';
import { NodePool } from '#game/utils/NodePool';
import { recycle } from '#game/view/vl/core/discard';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GroupScheduleDayButtonViewLogic } from './GroupScheduleDayButtonViewLogic';

/** From one day's button to the next. */
const DAY_OFFSET = 275;

export class GroupScheduleDaySelectionViewLogic extends ViewLogic {
  static readonly DAY_SELECTED = eventName<number>('daySelected');

  private readonly scroll = this.viewData.requireComponent(ScrollView, 'ButtonScrollView');
  private readonly row = this.viewData.require('ButtonScrollView/Layout');
  private readonly pool = new NodePool(BundleAssetsLoader.requirePrefab(AssetsNames.SCHEDULE_DAY_GROUP));
  private buttons: GroupScheduleDayButtonViewLogic[] = [];

  setData({ days, currentDay }: GroupScheduleDaysVO): void {
    this.clearList();
    this.buttons = days.map((day, index) => this.addButton(day, index));
    this.row.requireComponent(Layout).updateLayout();
    this.scroll.stopAutoScroll();
    // Brings the current day's place in the row to the middle of the view. For day 4 in a view
    // 1000 wide this gives 4 * 275 - 500 = 600. A glide still under way is stopped first, as it
    // could carry the row off again.
    this.scroll.scrollToOffset({ x: currentDay * DAY_OFFSET - this.scroll.node.width / 2, y: 0 });
  }

  selectDay(day: number): void {
    for (const [index, button] of this.buttons.entries()) button.setActive(index === day);
  }

  clearList(): void {
    // `splice(0)` empties the list while handing out its buttons, so a second call finds nothing
    // and no button is recycled twice.
    for (const button of this.buttons.splice(0)) recycle(button, this.pool);
  }

  clear(): void {
    // The buttons go back first, so that their nodes are in the pool when it is emptied.
    this.clearList();
    this.pool.clear();
  }

  private addButton(day: GroupScheduleDayViewVO, index: number): GroupScheduleDayButtonViewLogic {
    const button = new GroupScheduleDayButtonViewLogic(this.pool.get());
    button.setData(day);
    // A node from the pool may still show the active look of its last use.
    button.setActive(false);
    button.addEventListener(GroupScheduleDayButtonViewLogic.CLICKED, () =>
      this.dispatchEvent(new Event(GroupScheduleDaySelectionViewLogic.DAY_SELECTED, index)),
    );
    this.row.addChild(button.viewData);
    return button;
  }
}
