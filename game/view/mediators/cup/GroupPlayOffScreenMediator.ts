/*
 * Carries messages both ways between the cup's group and play-off screen and the rest of the game.
 * Clicks on the screen and its parts go out as notifications through relay, and notifications with
 * new data come back through the handlers listed in interests. It keeps no state of its own, so
 * what is shown lives in the view.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenPageMediator } from '#game/view/mediators/lobby/match/MatchScreenPageMediator';
import { GroupLeaderboardViewLogic as Table } from '#game/view/vl/cup/groupPlayoff/GroupLeaderboardViewLogic';
import { GroupPlayOffHeaderViewLogic as Header } from '#game/view/vl/cup/groupPlayoff/GroupPlayOffHeaderViewLogic';
import { GroupPlayOffScreenViewLogic } from '#game/view/vl/cup/groupPlayoff/GroupPlayOffScreenViewLogic';
import { GroupScheduleDaySelectionViewLogic as Days } from '#game/view/vl/cup/groupPlayoff/GroupScheduleDaySelectionViewLogic';
import { GroupScheduleMatchListViewLogic as Schedule } from '#game/view/vl/cup/groupPlayoff/GroupScheduleMatchListViewLogic';

const { MatchScreen, GroupPlayoffScreen: Names } = LobbySceneNotifications;

export class GroupPlayOffScreenMediator extends MatchScreenPageMediator<GroupPlayOffScreenViewLogic> {
  /**
   * relay listens on the screen itself unless a source is given, so an event that a part
   * dispatches needs that part as the third argument. The parts are read here, so they must exist
   * before this runs.
   */
  override onRegister(): void {
    const { header, group, playoff } = this.viewLogic;
    this.relay(GroupPlayOffScreenViewLogic.TAB_CLICKED, Names.TAB_CLICKED);
    this.relay(GroupPlayOffScreenViewLogic.INFO_CLICKED, MatchScreen.MATCH_INFO_CLICKED);
    this.relay(Header.GROUP_SELECTED, Names.GROUP_SELECT_CLICKED, header);
    this.relay(Table.INFO_CLICKED, MatchScreen.TEAM_INFO_CLICKED, group.leaderboard);
    // Both day lists dispatch the same event. The source tells them apart: a day picked in the
    // group schedule and one picked in the play-off schedule leave under different notifications.
    this.relay(Days.DAY_SELECTED, Names.GROUP_DAY_BUTTON_CLICKED, group.schedule.dayListController);
    this.relay(Days.DAY_SELECTED, Names.PLAYOFF_DAY_BUTTON_CLICKED, playoff.scheduleController.dayListController);
    // Here the two lists share their notifications, so a receiver can tell a group match from a
    // play-off match by the body alone.
    for (const { matchListController: list } of [group.schedule, playoff.scheduleController]) {
      this.relay(Schedule.PLAY_CLICKED, Names.MATCH_PLAY_CLICKED, list);
      this.relay(Schedule.INFO_CLICKED, MatchScreen.MATCH_INFO_CLICKED, list);
      this.relay(Schedule.TEAM_INFO_CLICKED, MatchScreen.TEAM_INFO_CLICKED, list);
    }
  }

  /**
   * The parts are looked up once and the handlers hold on to them. A part replaced later would
   * leave its handlers updating the old one.
   */
  protected override interests(): Interest[] {
    const screen = this.viewLogic;
    const { leaderboard, schedule: group } = screen.group;
    const playoff = screen.playoff.scheduleController;
    return [
      on(Names.SET_HEADER_DATA, (data) => screen.setHeaderData(data)),
      on(Names.SET_HEADER_GROUP, (name) => screen.setCurrentGroup(name)),
      on(Names.SET_ACTIVE_TAB, (tab) => screen.setActiveTab(tab)),
      on(Names.SET_GROUP_LEADERBOARD, (room) => leaderboard.setData(room)),
      on(Names.SET_GROUP_SCHEDULE_DAYS, (days) => group.dayListController.setData(days)),
      on(Names.SET_GROUP_DAY, (day) => group.dayListController.selectDay(day)),
      on(Names.SET_GROUP_SCHEDULE, (page) => group.matchListController.setData(page)),
      on(Names.SET_PLAYOFF_SCHEDULE_DAYS, (days) => playoff.dayListController.setData(days)),
      on(Names.SET_PLAYOFF_DAY, (day) => playoff.dayListController.selectDay(day)),
      on(Names.SET_PLAYOFF_SCHEDULE, (page) => playoff.matchListController.setData(page)),
      on(ContestNotifications.SEGMENT_TIMER_TICK, () => screen.timerTick()),
    ];
  }
}
