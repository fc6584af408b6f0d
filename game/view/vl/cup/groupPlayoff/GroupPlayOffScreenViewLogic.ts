/*
 * Joins the group tab, the play-off tab and the shared header into one screen. Data flows down
 * through the setters and `timerTick`; taps on tabs and the info button go up as events, and the
 * owner answers with `setActiveTab`. The screen itself links the header's dropdown to a backdrop,
 * so that a click reported by the backdrop closes the list.
 */
import type { Node } from '#engine/core/Node';
import { MatchType } from '#game/constants/contest/MatchType';
import { GroupPlayOffTabType } from '#game/constants/cup/GroupPlayOffTabType';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import type { GroupHeaderViewVO } from '#game/model/cup/vo/GroupHeaderViewVO';
import { ClickBackdropVO } from '#game/model/ui/ClickBackdropVO';
import { Event, eventName } from '#game/utils/Event';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractLobbyMatchScreenViewLogic } from '#game/view/vl/lobby/match/AbstractLobbyMatchScreenViewLogic';
import { ClickBackdropViewLogic } from '#game/view/vl/ui/ClickBackdropViewLogic';
import { GroupPlayOffHeaderViewLogic } from './GroupPlayOffHeaderViewLogic';
import { GroupPlayOffTabButton } from './GroupPlayOffTabButton';
import { GroupScreenViewLogic } from './GroupScreenViewLogic';
import { PlayOffScreenViewLogic } from './PlayOffScreenViewLogic';

/** A cup that is played in groups and then in a play-off, with a tab for each. */
export class GroupPlayOffScreenViewLogic extends AbstractLobbyMatchScreenViewLogic {
  static readonly TAB_CLICKED = eventName<GroupPlayOffTabType>('tabClicked');
  static readonly INFO_CLICKED = eventName<MatchType>('infoClicked');

  readonly type = MatchScreenType.GROUP_PLAYOFF;
  readonly group = new GroupScreenViewLogic(this.viewData.require('TabGroup'));
  readonly playoff = new PlayOffScreenViewLogic(this.viewData.require('TabPlayoff'));
  readonly header = new GroupPlayOffHeaderViewLogic(this.viewData.require('TopHeader/HeaderContainer'));

  private readonly backdrop = new ClickBackdropViewLogic(this.viewData);
  /**
   * Must stay below `group`, `playoff` and `header`, whose nodes it takes while the fields are
   * initialised.
   */
  private readonly tabs = [
    new GroupPlayOffTabButton(
      this.viewData.require('Tabs/GroupButton'),
      GroupPlayOffTabType.GROUPS,
      this.group.viewData,
      this.header.groupsButton,
    ),
    new GroupPlayOffTabButton(
      this.viewData.require('Tabs/PlayoffButton'),
      GroupPlayOffTabType.PLAY_OFF,
      this.playoff.viewData,
    ),
  ];

  constructor(node: Node) {
    super(node);
    const { TAB_CLICKED, INFO_CLICKED } = GroupPlayOffScreenViewLogic;
    for (const tab of this.tabs) tab.onSelected((type) => this.dispatchEvent(new Event(TAB_CLICKED, type)), this);
    // The type is read at the tap, so it follows the latest header data; before there is any,
    // `CUP` is sent.
    this.dispatchOnTap('TopHeader/InfoButton', INFO_CLICKED, () => this.header.type ?? MatchType.CUP);
    this.header.addEventListener(GroupPlayOffHeaderViewLogic.DROPDOWN_OPENED, this.armBackdrop, this);
    this.backdrop.addEventListener(ClickBackdropViewLogic.CLICKED, this.closeDropdown, this);
  }

  setHeaderData(data: GroupHeaderViewVO): void {
    this.viewData.require('TournamentUnavailableLabel').active = !data.tournamentIsAvailable;
    this.group.schedule.viewData.active = data.tournamentIsAvailable;
    this.header.setData(data);
  }

  /**
   * Every tab gets the chosen type, so the one left behind is updated too.
   */
  setActiveTab(type: GroupPlayOffTabType): void {
    for (const tab of this.tabs) tab.setState(type);
  }

  /**
   * Without a name the tab's label is emptied. The header also collapses its dropdown here, which
   * completes a choice of group.
   */
  setCurrentGroup(name: string | undefined): void {
    this.header.setCurrentGroup(name);
    setLabel(this.viewData, 'Tabs/GroupButton/Layout/GroupValue', name ?? '');
  }

  /**
   * Passes the tick to the header and to both match lists, whichever tab is open.
   */
  timerTick(): void {
    this.header.timerTick();
    this.group.schedule.matchListController.timerTick();
    this.playoff.scheduleController.matchListController.timerTick();
  }

  override setState(screen: MatchScreenType, reset: boolean): void {
    // Read before the base class handles the change, as `active` may differ afterwards. Only the
    // step from shown to hidden clears the tabs; further calls while hidden do not.
    const wasShown = this.active;
    super.setState(screen, reset);
    if (wasShown && !this.active) this.clear();
  }

  clear(): void {
    this.group.clear();
    this.playoff.clear();
  }

  private armBackdrop(): void {
    // The zone is measured at each opening, because the dropdown's size depends on the number of
    // groups.
    this.backdrop.setData(new ClickBackdropVO(undefined, undefined, this.header.getDropdownZone()));
  }

  /**
   * The list may already be closed, by a choice or a second tap on the button; collapsing it again
   * changes nothing.
   */
  private closeDropdown(): void {
    this.header.collapseGroupDropdown();
    this.backdrop.setData();
  }
}
