/*
 * Serves the room leaderboard page, which combines a table of teams with a schedule of matches.
 * Clicks in either part leave as notifications of the match screen or the tournament screen, and
 * data, tab choice, team levels and timers come in from the lobby, season and contest
 * notifications.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { MatchScreenPageMediator } from '#game/view/mediators/lobby/match/MatchScreenPageMediator';
import { AbstractLeaderboardViewLogic as Table } from '#game/view/vl/leaderboard/AbstractLeaderboardViewLogic';
import { LeaderboardRoomScreenViewLogic as Room } from '#game/view/vl/leaderboard/room/LeaderboardRoomScreenViewLogic';
import { AbstractScheduleMatchListViewLogic as Schedule } from '#game/view/vl/schedule/AbstractScheduleMatchListViewLogic';

const { LeaderboardRoom, MatchScreen, TournamentScreen } = LobbySceneNotifications;

export class LeaderboardRoomMediator extends MatchScreenPageMediator<Room> {
  override onRegister(): void {
    const { leaderboard, scheduleController } = this.viewLogic;
    // Two different events are called INFO_CLICKED. The one of the page asks for information on
    // the match, the one of the table below for information on a team.
    this.relay(Room.INFO_CLICKED, MatchScreen.MATCH_INFO_CLICKED);
    this.relay(Table.INFO_CLICKED, MatchScreen.TEAM_INFO_CLICKED, leaderboard);
    // The schedule's clicks come from the match list inside its controller, so both relays have to
    // listen there. The tick of the segment timer goes to the same list.
    this.relay(Schedule.PLAY_CLICKED, TournamentScreen.MATCH_PLAY_CLICKED, scheduleController.matchList);
    this.relay(Schedule.TEAM_INFO_CLICKED, MatchScreen.TEAM_INFO_CLICKED, scheduleController.matchList);
  }

  protected override interests(): Interest[] {
    const room = this.viewLogic;
    return [
      on(LeaderboardRoom.SET_DATA, (data) => room.setData(data)),
      on(LeaderboardRoom.SET_ACTIVE_TAB, (tab) => room.setActiveTab(tab)),
      on(LeaderboardRoom.UPDATE_TEAM_LEVEL, (update) => room.leaderboard.updateTeamLevel(update)),
      on(SeasonNotifications.TIMER_UPDATED, (remaining) => room.updateSeasonTime(remaining)),
      on(ContestNotifications.SEGMENT_TIMER_TICK, () => room.scheduleController.matchList.timerTick()),
    ];
  }
}
