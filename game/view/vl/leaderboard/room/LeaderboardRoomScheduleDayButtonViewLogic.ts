/*
 * Shows one day of a schedule as a button and sends the day's index when tapped. Its texts follow
 * the distance between the day's date and the present, while the bar follows the isCurrent flag of
 * the record. Selection is separate and only swaps the two backgrounds.
 */
import type { Node } from '#engine/core/Node';
import type { LobbyScheduleDayVO } from '#game/model/schedule/vo/LobbyScheduleDayVO';
import { eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { TimeParser } from '#game/utils/TimeParser';
import { TimeUtils } from '#game/utils/TimeUtils';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

export class LeaderboardRoomScheduleDayButtonViewLogic extends ViewLogic {
  static readonly CLICKED = eventName<number>('clicked');

  constructor(
    node: Node,
    /** The day's index. */
    readonly id: number,
  ) {
    super(node);
    this.dispatchOnTap(node, LeaderboardRoomScheduleDayButtonViewLogic.CLICKED, () => id);
  }

  setData({ round, roundCount, isCurrent, date }: LobbyScheduleDayVO): void {
    const node = this.viewData;
    const daysAhead = TimeParser.distanceInDays(TimeUtils.currentTime(), date.getTime());
    const when = I18n.get(`scene.lobby.leaderboard.${dayName(daysAhead)}`);
    setLabel(node, 'DayLabel', I18n.get('scene.lobby.leaderboard.day', { current: round, max: roundCount }));
    // Both labels get the same text, and exactly one is visible: the first for today, the second
    // for any other day.
    setLabel(node, 'CurrentDayLabel', when).node.active = daysAhead === 0;
    setLabel(node, 'OtherDayLabel', when).node.active = daysAhead !== 0;
    node.require('CurrentDayBar').active = isCurrent;
    const bar = node.require('NextDayBar');
    bar.active = !isCurrent;
    // Sprite 0 stands for days gone by, 1 for today and later.
    bar.requireComponent(MultiSpriteComponent).selectedSprite = daysAhead < 0 ? 0 : 1;
  }

  setSelected(isSelected: boolean): void {
    this.viewData.require('ActiveDayBack').active = isSelected;
    this.viewData.require('DayBack').active = !isSelected;
  }
}

/**
 * Ends a translation key. 1 gives "tomorrow" and 2 "future"; -1 gives "yesterday" and -2 "past".
 */
function dayName(daysAhead: number): string {
  if (daysAhead === 0) return 'today';
  if (daysAhead > 0) return daysAhead === 1 ? 'tomorrow' : 'future';
  return daysAhead === -1 ? 'yesterday' : 'past';
}
