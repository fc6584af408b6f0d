/*
 * Shows one tournament day with its round and a short description, and sends the round on when
 * tapped. The same class serves the middle button and its neighbours: `isMain` turns taps off and
 * changes the wording for a coming day. Without a day the button is emptied and disabled, which
 * happens at either end of the schedule.
 */
import type { Node } from '#engine/core/Node';
import { knockOutRound, longDate } from '#game/model/cup/dayTexts';
import type { LobbyScheduleDayVO } from '#game/model/schedule/vo/LobbyScheduleDayVO';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { TimeUtils } from '#game/utils/TimeUtils';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

export class LobbyTournamentDayButtonViewLogic extends ViewLogic {
  /** With the day's round. */
  static readonly CLICKED = eventName<number>('clicked');

  private day: LobbyScheduleDayVO | undefined;

  constructor(
    node: Node,
    /** The main button shows the selected day, and takes no tap. */
    private readonly isMain: boolean,
  ) {
    super(node);
    this.onTap(node, this.select);
  }

  setData(day: LobbyScheduleDayVO | undefined): void {
    this.day = day;
    this.viewData.requireComponent(ButtonAnimatedComponent).interactable = !!day && !this.isMain;
    this.viewData.require('Back').active = !!day;
    setLabel(this.viewData, 'RoundLabel', day ? knockOutRound(day) : '');
    setLabel(this.viewData, 'DayLabel', day ? this.describe(day) : '');
  }

  private describe({ round, roundCount, isCurrent, date }: LobbyScheduleDayVO): string {
    // The order of the checks matters: the last round reads as results even when it is also the
    // current one. With a `roundCount` of 5, round 5 gives the results, a past round 4 gives
    // 'completed' and a past round 2 gives 'previousDay'.
    if (round === roundCount) return I18n.get('scene.lobby.tournament.results');
    if (isCurrent) return I18n.get('scene.lobby.tournament.currentDay');
    if (TimeUtils.getDiffInDay(TimeUtils.currentTime(), date.getTime()) > 0)
      return this.isMain ? I18n.get('scene.lobby.tournament.nextDay') : longDate(date);
    return I18n.get(`scene.lobby.tournament.${round === roundCount - 1 ? 'completed' : 'previousDay'}`);
  }

  private select(): void {
    // The tap handler is registered on main and side buttons alike, so the conditions of
    // `interactable` are checked here too.
    if (this.day && !this.isMain)
      this.dispatchEvent(new Event(LobbyTournamentDayButtonViewLogic.CLICKED, this.day.round));
  }
}
