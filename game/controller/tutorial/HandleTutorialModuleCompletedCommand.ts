import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { blockInputs, request, runScenario, sendEvaluated, sendIf, unblockInputs } from '#game/model/actions/steps';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

const NAME = ScenarioNames.TUTORIAL_SCENARIO;
const { START_TUTORIAL_MODULE, HANDLE_TUTORIAL_COMPLETED } = TutorialNotifications;

/** Asks for the next module. The answer has been stored by the time the scenario goes on. */
export class HandleTutorialModuleCompletedCommand extends SimpleCommand {
  execute(): void {
    // A second request would mark a module as done that has never been played.
    if (this.facade.retrieveProxy(ModelActionsProxy).findWaiting(NAME)) return;
    const tutorial = this.facade.retrieveProxy(TutorialProxy);
    runScenario({
      name: NAME,
      steps: [
        blockInputs(NAME),
        request(RequestType.PROGRESS_TUTORIAL),
        sendIf(() => tutorial.isTutorialActive, LobbySceneNotifications.MatchScreen.UPDATE),
        unblockInputs(NAME),
        sendEvaluated(
          () => (tutorial.isTutorialActive ? START_TUTORIAL_MODULE : HANDLE_TUTORIAL_COMPLETED),
          () => undefined,
        ),
      ],
    });
  }
}
