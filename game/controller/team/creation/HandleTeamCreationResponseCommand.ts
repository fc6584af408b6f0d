/*
 * Takes in a newly created team and leads the player out of the wizard. The team becomes his own
 * and a known one, and the contest data is cleaned up, before the way on is chosen. That depends
 * on where he is: on the loading scene the team selection goes on, during the end of the tutorial
 * the open scenarios are finished in place, and otherwise the lobby is loaded anew.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { SocketNotifications } from '#game/constants/network/SocketNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { isOnLoadingScene } from '#game/controller/scene/currentScene';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';
import { sendRequest } from '#game/model/network/requests';
import { ContestLiveRewardHandlerProxy } from '#game/model/startBonus/ContestLiveRewardHandlerProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamVO } from '#game/model/team/vo/TeamVO';

/** The player is the captain of a new team, and the lobby must be loaded for it. */
export class HandleTeamCreationResponseCommand extends SimpleCommand<TeamVO | null> {
  execute({ body: team }: Notification<TeamVO | null>): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    teams.setMyTeam(team);
    teams.addKnownTeam(team);
    this.facade.retrieveProxy(ContestProxy).cleanUp();
    this.facade.retrieveProxy(ContestLiveRewardHandlerProxy).cleanUp();

    if (isOnLoadingScene()) {
      // Set before the scenario goes on, so that its next steps already find the flag false.
      this.facade.retrieveProxy(LoadingProxy).coldStart = false;
      this.continue(ScenarioNames.TEAM_SELECTION_SCENARIO);
    } else if (this.facade.retrieveProxy(ModelActionsProxy).hasAction(ScenarioNames.TUTORIAL_COMPLETED_SCENARIO)) {
      // No lobby load follows here that would close the windows and fetch what is left of the gold.
      this.continue(ScenarioNames.TEAM_CREATION);
      // The wizard's scenario is finished before the transfer scenario, and the tutorial's goes on
      // last. The score request is sent in between, but its answer is not waited for.
      this.continue(ScenarioNames.TEAM_TRANSFER_SCENARIO);
      sendRequest(RequestType.GET_SCORE);
      this.continue(ScenarioNames.TUTORIAL_COMPLETED_SCENARIO);
    } else {
      // The wizard's scenario is not continued in this branch; the lobby does that once it has
      // loaded.
      this.sendNotification(SocketNotifications.DISCONNECT_SOCKETS);
      this.sendNotification(LobbySceneNotifications.LOAD_SCENE);
    }
  }

  private continue(scenario: string): void {
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, scenario);
  }
}
