/*
 * Links the page with the global leaderboard to the notifications that fill it. A page of lines
 * arrives with SET_DATA, scrolling asks for a further range, and that range arrives with
 * SET_RANGE_DATA.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenPageMediator } from '#game/view/mediators/lobby/match/MatchScreenPageMediator';
import { AbstractLeaderboardViewLogic as List } from '#game/view/vl/leaderboard/AbstractLeaderboardViewLogic';
import type { LeaderboardGlobalScreenViewLogic } from '#game/view/vl/leaderboard/global/LeaderboardGlobalScreenViewLogic';

const { LeaderboardGlobal, MatchScreen } = LobbySceneNotifications;

export class LeaderboardGlobalMediator extends MatchScreenPageMediator<LeaderboardGlobalScreenViewLogic> {
  override onRegister(): void {
    const { leaderboard } = this.viewLogic;
    this.relay(List.INFO_CLICKED, MatchScreen.TEAM_INFO_CLICKED, leaderboard);
    // The event is raised by the nested list and not by the page, hence the third argument. The
    // answer has its own notification, so that a range reaches addLines and does not go through
    // setLines.
    this.relay(List.SCROLLED_TO_LOAD, LeaderboardGlobal.LOAD_RANGE_DATA, leaderboard);
  }

  protected override interests(): Interest[] {
    const { leaderboard } = this.viewLogic;
    return [
      on(LeaderboardGlobal.SET_DATA, (page) => leaderboard.setLines(page)),
      on(LeaderboardGlobal.SET_RANGE_DATA, (range) => leaderboard.addLines(range)),
    ];
  }
}
