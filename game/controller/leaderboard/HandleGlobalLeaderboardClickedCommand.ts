/*
 * Opens the global leaderboard page through a scenario. A flag in LeaderboardProxy decides whether
 * the ranking is also requested before the page is shown and redrawn after it; otherwise the page
 * step is the only one left.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { RequestType } from '#game/constants/network/RequestType';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { showPage } from '#game/controller/lobby/match/pageSteps';
import { request, runScenario, send, showLoadingOverlay } from '#game/model/actions/steps';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';

const { LeaderboardGlobal } = LobbySceneNotifications;

/** Shows the ranking as it stands, unless a team's level has changed since it was fetched. */
export class HandleGlobalLeaderboardClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    const rankings = this.facade.retrieveProxy(LeaderboardProxy);
    const isStale = rankings.globalLeaderboardUpdated;
    // The old value is kept in isStale for the steps below. Clearing the flag before the request
    // means that a change during the fetch can set it again for the next click.
    rankings.globalLeaderboardUpdated = false;
    runScenario({
      steps: [
        isStale && [showLoadingOverlay(), request(RequestType.GET_GLOBAL_LEADERBOARD)],
        showPage(MatchScreenType.LEADERBOARD_GLOBAL, LeaderboardGlobal.CLOSE_CLICKED),
        isStale && send(LeaderboardGlobal.UPDATE),
      ],
    });
  }
}
