/*
 * Shows a cup's title and flag, three day buttons and the matches of the selected day. `setData`
 * stores the schedule and then calls `setSelected`, which can also be called alone to move to
 * another day of that schedule. Matches come separately through `setListData`, so a change of day
 * does not by itself change the list. Taps on the day buttons leave as this view's own event.
 */
import type { Node } from '#engine/core/Node';
import { MatchType } from '#game/constants/contest/MatchType';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { longDate } from '#game/model/cup/dayTexts';
import type { LobbyTournamentVO } from '#game/model/cup/vo/LobbyTournamentVO';
import type { LobbyScheduleDayVO } from '#game/model/schedule/vo/LobbyScheduleDayVO';
import type { LobbyScheduleListVO } from '#game/model/schedule/vo/LobbyScheduleListVO';
import { eventName } from '#game/utils/Event';
import { TimeUtils } from '#game/utils/TimeUtils';
import { CountryFlagViewLogic } from '#game/view/vl/flags/CountryFlagViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractLobbyMatchScreenViewLogic } from '#game/view/vl/lobby/match/AbstractLobbyMatchScreenViewLogic';
import { LobbyScheduleMatchListViewLogic } from '#game/view/vl/schedule/LobbyScheduleMatchListViewLogic';
import { LobbyTournamentDayButtonViewLogic } from './LobbyTournamentDayButtonViewLogic';

const TITLE_NODE_PREFIX = 'Title_';

/** A knock-out cup, one day at a time, between the buttons of the day before and the day after. */
export class LobbyTournamentScreenViewLogic extends AbstractLobbyMatchScreenViewLogic {
  static readonly DAY_BUTTON_CLICKED = eventName<number>('dayButtonClicked');
  static readonly INFO_CLICKED = eventName<MatchType>('infoClicked');

  readonly type = MatchScreenType.TOURNAMENT;
  readonly matchList = new LobbyScheduleMatchListViewLogic(this.viewData.require('Content/ScrollView'));

  /**
   * The order gives places 0, 1 and 2, which `setSelected` turns into the day before, the selected
   * day and the day after.
   */
  private readonly buttons = ['Left', 'Center', 'Right'].map(
    (place) =>
      new LobbyTournamentDayButtonViewLogic(this.viewData.require(`Content/${place}Button`), place === 'Center'),
  );
  /**
   * The flag sits inside one of the titles, so it is seen only while that title is active.
   */
  private readonly flag = new CountryFlagViewLogic(this.viewData.require('Header/Title_5/CupIcon/Flag'));
  /**
   * Read at the moment of an info tap; the value here serves until the first `setData`.
   */
  private cupType = MatchType.NATIONAL_CUP;
  private schedule: readonly LobbyScheduleDayVO[] = [];

  constructor(node: Node) {
    super(node);
    const { DAY_BUTTON_CLICKED, INFO_CLICKED } = LobbyTournamentScreenViewLogic;
    // The forwarded value is the day's round, whereas `setSelected` takes an index into the
    // schedule. Nothing here converts one into the other.
    for (const button of this.buttons)
      this.forward(button, LobbyTournamentDayButtonViewLogic.CLICKED, DAY_BUTTON_CLICKED);
    this.dispatchOnTap('Header/InfoButton', INFO_CLICKED, () => this.cupType);
  }

  setData({ type, selectedDay, schedule, region }: LobbyTournamentVO): void {
    this.cupType = type;
    this.schedule = schedule;
    // Shows the title whose name ends in the cup's type, such as 'Title_5' for a type of 5, and
    // hides the other titles. Header children without the prefix, the info button among them, are
    // left alone.
    for (const title of this.viewData.require('Header').children)
      if (title.name.includes(TITLE_NODE_PREFIX)) title.active = title.name === TITLE_NODE_PREFIX + type;
    this.flag.loadFlag(region);
    this.setSelected(selectedDay);
  }

  setSelected(index: number): void {
    // For index 2 the buttons get days 1, 2 and 3. At index 0 the left one reads place -1, which
    // is undefined, and so is emptied; the right one is emptied likewise after the last day.
    for (const [place, button] of this.buttons.entries()) button.setData(this.schedule[index - 1 + place]);
    // With no day at the index, as in an empty schedule, the heading shows today.
    const date = this.schedule[index]?.date ?? new Date(TimeUtils.currentTime());
    setLabel(this.viewData, 'Content/TopBack/DayLabel', longDate(date));
  }

  setListData(page: LobbyScheduleListVO): void {
    this.matchList.setData(page);
    // Results take precedence over the list. When the page has neither, the comparison is with
    // undefined and the label stays hidden, so it appears just for a list that is present and
    // empty.
    this.viewData.require('Content/EmptyListLabel').active = (page.results ?? page.list)?.length === 0;
  }
}
