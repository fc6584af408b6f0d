/*
 * Clears old input requests and model actions, then runs a short named scenario that leads either
 * to the login screen or, for a player with a stored login, straight into the login scenario.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { pause, runScenario, send } from '#game/model/actions/steps';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';
import { UIProxy } from '#game/model/ui/UIProxy';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';

/** Drops what was left from before a reload, and goes on to the login once the background has come to rest. */
export class HandleApplicationPreloadCompletedCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(UserInputProxy).removeAllRequests();
    this.facade.retrieveProxy(ModelActionsProxy).cleanAll();
    // Both conditions are read now, while the list is built, not when a step runs. With no slide
    // under way the first entry is false instead of a pause. The name lets the slide's end
    // continue this scenario.
    runScenario({
      name: ScenarioNames.LOADING_BACKGROUND_ANIMATION,
      steps: [
        this.facade.retrieveProxy(UIProxy).loadingBackgroundSlideInProgress && pause(),
        this.facade.retrieveProxy(LoadingProxy).loggedIn
          ? send(ApplicationNotifications.START_LOGIN_SCENARIO, false)
          : send(LoadingSceneNotifications.OPEN_LOGIN_SCREEN),
      ],
    });
  }
}
