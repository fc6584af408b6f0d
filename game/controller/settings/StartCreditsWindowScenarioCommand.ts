import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { CreditsWindowNotifications } from '#game/constants/settings/CreditsWindowNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { pause, runScenario, send } from '#game/model/actions/steps';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';

const SCENARIO_NAME = ScenarioNames.CREDITS_WINDOW_SCENARIO;
const WINDOW = MediatorNames.CREDITS_WINDOW;

export class StartCreditsWindowScenarioCommand extends SimpleCommand {
  execute(): void {
    runScenario({
      name: SCENARIO_NAME,
      beforeLoad: [
        send(UINotifications.ADD_BLOCK_INPUTS_REQUEST, new BlockInputsVO(SCENARIO_NAME)),
        send(SceneNotifications.ADD_LOADING_OVERLAY),
      ],
      assets: [AssetsNames.CREDITS_WINDOW],
      steps: [
        send(SceneNotifications.REMOVE_LOADING_OVERLAY),
        send(CreditsWindowNotifications.CREATE_VIEW),
        pause(UINotifications.PLAY_UI_WINDOW_APPEAR, WINDOW),
        send(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, SCENARIO_NAME),
        // Until a close button is tapped.
        pause(),
        pause(UINotifications.PLAY_UI_WINDOW_DISAPPEAR, WINDOW),
        send(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(WINDOW)),
      ],
    });
  }
}
