/*
 * Shows a row of day buttons above a match list and keeps both on one chosen day. Setting the data
 * rebuilds the buttons from a pool and stores the days, but selects nothing yet. The selection
 * follows when updateState runs on an active tab, or when a button is tapped. Both ways end in
 * selectDay, which marks the button, scrolls the row and hands that day's matches to the list.
 */
import { Layout } from '#engine/ui/Layout';
import { ScrollView } from '#engine/ui/ScrollView';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { LeaderboardScheduleViewVO } from '#game/model/leaderboard/vo/LeaderboardScheduleViewVO';
import type { LobbyScheduleDayVO } from '#game/model/schedule/vo/LobbyScheduleDayVO';
import { NodePool } from '#game/utils/NodePool';
import { recycle } from '#game/view/vl/core/discard';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { LobbyScheduleMatchListViewLogic } from '#game/view/vl/schedule/LobbyScheduleMatchListViewLogic';
import { LeaderboardRoomScheduleDayButtonViewLogic as DayButton } from './LeaderboardRoomScheduleDayButtonViewLogic';

/** Milliseconds. */
const SCROLL_DURATION = 700;

/** A row of days over the matches of the chosen one. */
export class LeaderboardRoomScheduleViewLogic extends ViewLogic {
  readonly matchList = new LobbyScheduleMatchListViewLogic(this.viewData.require('MatchScrollView'));

  private readonly buttonScroll = this.viewData.requireComponent(ScrollView, 'ButtonScrollView');
  private readonly row = this.viewData.require('ButtonScrollView/Layout');
  private readonly pool = new NodePool(BundleAssetsLoader.requirePrefab(AssetsNames.SCHEDULE_BUTTON));
  private _buttons: DayButton[] = [];
  private _data: readonly LeaderboardScheduleViewVO[] = [];
  /**
   * No button has the id -1, so nothing is selected before setData.
   */
  private _currentDayIndex = -1;

  setData(days: readonly LeaderboardScheduleViewVO[], currentDayIndex: number): void {
    this._data = days;
    this._currentDayIndex = currentDayIndex;
    // The old buttons are recycled before new ones are drawn from the same pool.
    for (const button of this._buttons) recycle(button, this.pool);
    this._buttons = days.map(({ round }, index) => this.addButton(round, index));
  }

  /** Whenever the tab is shown, it is at the current day. */
  updateState(): void {
    this.buttonScroll.stopAutoScroll();
    if (this.viewData.active) this.selectDay(this._currentDayIndex, 0);
  }

  private addButton(day: LobbyScheduleDayVO, index: number): DayButton {
    const button = new DayButton(this.pool.get(), index);
    button.addEventListener(DayButton.CLICKED, () => this.selectDay(index, SCROLL_DURATION));
    button.setData(day);
    this.row.addChild(button.viewData);
    return button;
  }

  private selectDay(index: number, milliseconds: number): void {
    for (const button of this._buttons) button.setSelected(button.id === index);
    // The x read below is only right once the layout has placed the buttons, including those just
    // added.
    this.row.requireComponent(Layout).updateLayout();
    const selected = this._buttons[index]?.viewData;
    if (selected) {
      // Centres the button: at x 500 in a row whose box starts at -100 it lies 600 in, so with a
      // view 400 wide the offset is 400.
      const x = selected.x - this.row.box.x - this.buttonScroll.node.width / 2;
      this.buttonScroll.scrollToOffset({ x, y: 0 }, milliseconds / 1000);
    }
    // An index without a day hands over undefined.
    this.matchList.setData(this._data[index]?.list);
  }
}
