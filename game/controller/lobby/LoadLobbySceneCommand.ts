/*
 * Starts the loading of the lobby by creating its scenario in ApplicationLoadingProxy and running
 * it through ModelActionsProxy. If the lobby is already the current scene, the overlay is
 * requested first, before the scenario begins to run.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { isOnLobbyScene } from '#game/controller/scene/currentScene';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ApplicationLoadingProxy } from '#game/model/loading/ApplicationLoadingProxy';

export class LoadLobbySceneCommand extends SimpleCommand {
  execute(): void {
    // The loading scene has a progress bar instead.
    if (isOnLobbyScene()) this.sendNotification(SceneNotifications.ADD_LOADING_OVERLAY);
    const scenario = this.facade.retrieveProxy(ApplicationLoadingProxy).createLoadLobbyScenario();
    this.facade.retrieveProxy(ModelActionsProxy).runAction(scenario);
  }
}
