/*
 * Stores news messages by id and shows those of the selected tab as rows sorted by time. A message
 * goes into the map first and reaches a row only if it belongs to the current tab, so the map is
 * the source from which a tab can be drawn again. Changing tabs marks the old rows seen, sets them
 * aside as spares and fills the new tab from the map. Leaving the screen clears the rows too, and
 * then discards the spares.
 */
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import type { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import type { LobbyNewsMessageVO } from '#game/model/news/vo/LobbyNewsMessageVO';
import { eventName } from '#game/utils/Event';
import { isSameId } from '#game/utils/isSameId';
import { discard } from '#game/view/vl/core/discard';
import { AbstractLobbyScreenViewLogic } from '#game/view/vl/lobby/AbstractLobbyScreenViewLogic';
import { Direction, DynamicScrollContainerViewLogic } from '#game/view/vl/scroll/DynamicScrollContainerViewLogic';
import { LobbyNewsMessageViewLogic } from './LobbyNewsMessageViewLogic';
import { LobbyNewsTabViewLogic, NewsTab } from './LobbyNewsTabViewLogic';

const NOTICES = [
  NewsMessageType.GATE_SHOT_GOAL,
  NewsMessageType.GATE_SHOT_MISS,
  NewsMessageType.OPPONENT_LOST_DUEL,
  NewsMessageType.OPPONENT_WON_DUEL,
];

/**
 * Types that are not listed as notices, a newly added one included, land in the gifts tab.
 */
const tabOf = ({ type }: LobbyNewsMessageVO) => (NOTICES.includes(type) ? NewsTab.NOTIFICATIONS : NewsTab.GIFTS);

/** The news feed in two tabs, newest on top. */
export class LobbyNewsScreenViewLogic extends AbstractLobbyScreenViewLogic {
  static readonly MESSAGE_CLICKED = eventName<string>('messageClicked');

  readonly type = OverlayScreenType.NEWS;

  private readonly separator = this.viewData.require('ScrollView/Mask/Content/Separator');
  /**
   * Items run from the oldest at index 0 to the newest at the end, and the direction puts that end
   * on top. The index sums in show and placeSeparator rely on this order.
   */
  private readonly list = DynamicScrollContainerViewLogic.over<LobbyNewsMessageViewLogic>(
    this.viewData.require('ScrollView'),
    Direction.BOTTOM_TO_TOP,
    this.viewData.require('ToBeginningButton'),
  );
  private readonly tabs = [
    new LobbyNewsTabViewLogic(this.viewData.require('Tabs/GiftsTab'), NewsTab.GIFTS),
    new LobbyNewsTabViewLogic(this.viewData.require('Tabs/NotificationsTab'), NewsTab.NOTIFICATIONS),
  ];
  /** By message id. */
  private readonly records = new Map<string, LobbyNewsMessageVO>();
  /** The rows of the tab that was left, for the next one to use. */
  private readonly spareRows: LobbyNewsMessageViewLogic[] = [];
  /**
   * Undefined until a tab is first selected. Up to then messages are stored but get no rows.
   */
  private currentTab: NewsTab | undefined;

  constructor(node: Node) {
    super(node);
    for (const tab of this.tabs) tab.onSelected((type) => this.selectTab(type), this);
  }

  override setState(state: LobbySetActiveScreenVO): void {
    // Goes first, because the branch below needs isActive for the new state.
    super.setState(state);
    if (this.isActive) {
      // Each opening starts on the gifts, whichever tab was left.
      this.selectTab(NewsTab.GIFTS);
      return;
    }
    // The order matters: clearRows moves the rows among the spares, and the next call discards
    // them from there.
    this.clearRows();
    this.destroySpareRows();
    this.separator.active = false;
  }

  addMultipleMessages(records: readonly LobbyNewsMessageVO[]): void {
    // Out of the way of the new rows.
    this.list.container.addChild(this.separator);
    for (const record of records) this.updateMessage(record);
    // Done once for the batch, when all rows are in, because the place depends on the whole list.
    this.placeSeparator();
  }

  addSingleMessage(record: LobbyNewsMessageVO): void {
    this.addMultipleMessages([record]);
  }

  /**
   * A record with a known id replaces the stored one. Called on its own, this does not place the
   * separator anew, as the add methods do.
   */
  updateMessage(record: LobbyNewsMessageVO): void {
    this.records.set(String(record.messageId), record);
    if (tabOf(record) === this.currentTab) this.show(record);
  }

  getFlyingIconSource(_type: FlyingIconType, payload?: FlyingIconPayloadVO): Point {
    // A message that has no row at the moment yields the point 0, 0.
    return this.findRow(payload?.targetId)?.flyingIconSource ?? { x: 0, y: 0 };
  }

  override free(): void {
    // The spares have left the list, so they have to be discarded separately.
    this.destroySpareRows();
    super.free();
  }

  private selectTab(tab: NewsTab): void {
    this.currentTab = tab;
    for (const button of this.tabs) button.setState(tab);
    this.clearRows();
    for (const record of this.records.values()) if (tabOf(record) === tab) this.show(record);
    this.placeSeparator();
    this.list.updateMaskSize();
  }

  private show(record: LobbyNewsMessageVO): void {
    let row = this.findRow(record.messageId);
    // A known message keeps its row and its place. A new one goes behind the last row that is not
    // later: with rows at 10, 20 and 40, a message from 30 gets index 2. One older than all rows
    // finds -1 and gets 0, and equal times stay in order of arrival.
    if (!row) {
      row = this.spareRows.pop() ?? this.createRow();
      // The whole feed may bring what the socket missed before the newest message.
      this.list.addItemAt(row, this.list.items.findLastIndex(({ time }) => time <= record.time) + 1);
    }
    row.setData(record);
  }

  /**
   * It stands above the newest row that has been seen, unless that is the oldest row or the newest.
   * A tab without rows says so.
   */
  private placeSeparator(): void {
    const { separator, list } = this;
    this.viewData.require('NoNews').active = list.items.length === 0;
    // With five rows of which the first three are seen, the index is 2 and the separator goes in
    // at 3. None seen gives -1 and all seen gives 4, and both hide it.
    const index = list.items.findLastIndex(({ seen }) => seen);
    separator.active = index > 0 && index < list.items.length - 1;
    if (separator.active) list.container.insertChild(separator, index + 1);
    list.updateLayout();
    list.scrollToBeginning();
  }

  private clearRows(): void {
    // Loops over a copy, because removeItem takes rows out of the list meanwhile.
    for (const row of [...this.list.items]) {
      // Has to happen while the row still holds this message's record, before the row is reused.
      row.setSeen(true);
      this.list.removeItem(row.id);
      this.spareRows.push(row);
    }
  }

  private destroySpareRows(): void {
    // splice(0) empties the array while handing its rows over, so a discarded row cannot be popped
    // for reuse.
    for (const row of this.spareRows.splice(0)) discard(row);
  }

  private createRow(): LobbyNewsMessageViewLogic {
    const row = new LobbyNewsMessageViewLogic(BundleAssetsLoader.instantiate(AssetsNames.NEWS_MESSAGE));
    // Wired once per row. A reused row keeps this link and sends the id of the message it holds by
    // then.
    this.forward(row, LobbyNewsMessageViewLogic.BUTTON_CLICKED, LobbyNewsScreenViewLogic.MESSAGE_CLICKED);
    return row;
  }

  private findRow(messageId: string | number | undefined): LobbyNewsMessageViewLogic | undefined {
    // Ids come as numbers or strings, so a plain comparison could miss a match.
    return this.list.items.find(({ id }) => isSameId(id, messageId));
  }
}
