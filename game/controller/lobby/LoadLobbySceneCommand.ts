import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ApplicationLoadingProxy } from '#game/model/loading/ApplicationLoadingProxy';

export class LoadLobbySceneCommand extends SimpleCommand {
  execute(): void {
    const scenario = this.facade.retrieveProxy(ApplicationLoadingProxy).createLoadLobbyScenario();
    this.facade.retrieveProxy(ModelActionsProxy).runAction(scenario);
  }
}
