/*
 * Joins the ranking and the schedule of one room as two tabs under a shared title. The room's data
 * is spread over the titles, the ranking and the schedule, while setActiveTab decides which tab is
 * seen. New schedule data does not move the selection by itself, so setActiveTab has to follow
 * setData for the current day to appear. The remaining season time goes to the titles alone.
 */
import type { Node } from '#engine/core/Node';
import { MatchType } from '#game/constants/contest/MatchType';
import { LeaderboardRoomTabType } from '#game/constants/leaderboard/LeaderboardRoomTabType';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import type { LeaderboardRoomViewVO } from '#game/model/leaderboard/vo/LeaderboardRoomViewVO';
import { eventName } from '#game/utils/Event';
import { AbstractLeaderboardScreenViewLogic } from '#game/view/vl/leaderboard/AbstractLeaderboardScreenViewLogic';
import { UITabButtonViewLogic } from '#game/view/vl/navigation/UITabButtonViewLogic';
import { LeaderboardRoomScheduleViewLogic } from './LeaderboardRoomScheduleViewLogic';
import { LeaderboardRoomTitleViewLogic } from './LeaderboardRoomTitleViewLogic';
import { LeaderboardRoomViewLogic } from './LeaderboardRoomViewLogic';

const { LEADERBOARD, SCHEDULE } = LeaderboardRoomTabType;

/** The table of the player's league or national championship, and its schedule in a second tab. */
export class LeaderboardRoomScreenViewLogic extends AbstractLeaderboardScreenViewLogic {
  static readonly INFO_CLICKED = eventName<MatchType>('infoClicked');

  readonly type = MatchScreenType.LEADERBOARD_ROOM;
  readonly leaderboard = new LeaderboardRoomViewLogic(this.viewData.require('LeaderboardTab'));
  readonly scheduleController = new LeaderboardRoomScheduleViewLogic(this.viewData.require('ScheduleTab'));

  private readonly tabs = [
    new UITabButtonViewLogic(this.viewData.require('Tabs/RankingButton'), LEADERBOARD, this.leaderboard.viewData),
    new UITabButtonViewLogic(this.viewData.require('Tabs/ScheduleButton'), SCHEDULE, this.scheduleController.viewData),
  ];
  /** "Title_1" serves match type 1. */
  private readonly _titles = this.viewData.children
    .filter(({ name }) => name.includes('Title'))
    .map((title) => new LeaderboardRoomTitleViewLogic(title, Number(title.name.split('_').at(-1))));
  /**
   * Kept for the info button, which sends it along when tapped.
   */
  private _matchType = MatchType.LEAGUE;

  constructor(node: Node) {
    super(node);
    for (const tab of this.tabs) tab.onSelected((type) => this.setActiveTab(type), this);
    // The type is passed as a function, so the tap reports the room set last and not the one known
    // at construction.
    this.dispatchOnTap('InfoButton', LeaderboardRoomScreenViewLogic.INFO_CLICKED, () => this._matchType);
  }

  setData(room: LeaderboardRoomViewVO): void {
    this._matchType = room.type;
    this.leaderboard.setLines(room);
    // Each title compares the type with its own and hides itself if they differ.
    for (const title of this._titles) title.setData(room.title, room.type);
    this.scheduleController.setData(room.schedule, room.currentDayIndex);
  }

  setActiveTab(type: LeaderboardRoomTabType): void {
    // The tabs go first because the schedule's updateState checks whether its node is active and
    // otherwise selects nothing.
    for (const tab of this.tabs) tab.setState(type);
    this.leaderboard.updateState();
    this.scheduleController.updateState();
  }

  updateSeasonTime(remaining: number): void {
    for (const title of this._titles) title.updateTime(remaining);
  }
}
