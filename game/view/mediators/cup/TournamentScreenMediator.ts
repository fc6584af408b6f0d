/*
 * Connects the tournament screen to the game's notifications. Clicks on the screen or in its match
 * list are sent out with the event's data as the body, and incoming data, list pages and the
 * selected day are handed to the view. Nothing is computed or stored on the way.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenPageMediator } from '#game/view/mediators/lobby/match/MatchScreenPageMediator';
import { LobbyTournamentScreenViewLogic } from '#game/view/vl/cup/tournament/LobbyTournamentScreenViewLogic';
import { AbstractScheduleMatchListViewLogic as Schedule } from '#game/view/vl/schedule/AbstractScheduleMatchListViewLogic';

const { MatchScreen, TournamentScreen } = LobbySceneNotifications;

export class TournamentScreenMediator extends MatchScreenPageMediator<LobbyTournamentScreenViewLogic> {
  override onRegister(): void {
    this.relay(LobbyTournamentScreenViewLogic.DAY_BUTTON_CLICKED, TournamentScreen.DAY_BUTTON_CLICKED);
    this.relay(LobbyTournamentScreenViewLogic.INFO_CLICKED, MatchScreen.MATCH_INFO_CLICKED);
    // Play and team clicks come from the match list, so it is the source here, while the day and
    // info clicks above are heard on the screen itself.
    this.relay(Schedule.PLAY_CLICKED, TournamentScreen.MATCH_PLAY_CLICKED, this.viewLogic.matchList);
    this.relay(Schedule.TEAM_INFO_CLICKED, MatchScreen.TEAM_INFO_CLICKED, this.viewLogic.matchList);
  }

  /**
   * The timer tick carries nothing to the view and goes straight to the match list, past the
   * screen.
   */
  protected override interests(): Interest[] {
    const screen = this.viewLogic;
    return [
      on(TournamentScreen.SET_DATA, (data) => screen.setData(data)),
      on(TournamentScreen.SET_LIST_DATA, (page) => screen.setListData(page)),
      on(TournamentScreen.SET_SELECTED_DAY, (day) => screen.setSelected(day)),
      on(ContestNotifications.SEGMENT_TIMER_TICK, () => screen.matchList.timerTick()),
    ];
  }
}
