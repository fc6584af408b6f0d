/*
 * Resets the user on the server, then takes the game back to its loading scene. The steps run in
 * order as one named scenario, with input blocked while the request is out. The current scene is
 * removed only after that request, and the loading scene is asked for last.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { request, runScenario, send } from '#game/model/actions/steps';

export class ResetUserCommand extends SimpleCommand {
  execute(): void {
    runScenario({
      name: ScenarioNames.RESET_USER_SCENARIO,
      steps: [
        send(UINotifications.ADD_BLOCK_INPUTS_REQUEST),
        request(RequestType.RESET_USER),
        send(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST),
        send(SceneNotifications.REMOVE_CURRENT_SCENE),
        send(MonitoringNotifications.RESET),
        send(LoadingSceneNotifications.LOAD_SCENE),
      ],
    });
  }
}
