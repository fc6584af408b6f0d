import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ProxyNames } from '#game/constants/ProxyNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ApplicationLoadingProxy } from '#game/model/loading/ApplicationLoadingProxy';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';

export class LoadLoadingSceneCommand extends SimpleCommand {
  private readonly scenarios = this.facade.retrieveProxy(ApplicationLoadingProxy);
  private readonly actions = this.facade.retrieveProxy(ModelActionsProxy);

  execute(): void {
    this.endUnfinishedWalk();
    this.facade.retrieveProxy(LoadingProxy).coldStart = true;
    this.actions.runAction(this.scenarios.createLoadLoadingSceneAction());
  }

  /** A reload may come in the middle of the road, or of a sign-in. What is left of it must not run beside the new walk. */
  private endUnfinishedWalk(): void {
    const { scenarios, actions, facade } = this;
    actions.removeAction(scenarios.PRELOAD_SCENARIO);
    actions.removeAction(ScenarioNames.LOADING_BACKGROUND_ANIMATION);
    actions.removeAction(scenarios.LOGIN_SCENARIO);
    actions.removeAction(scenarios.AFTER_LOGIN_SCENARIO);
    actions.removeAction(scenarios.LOAD_LOBBY_SCENARIO);
    // A logout has the name of an attach, but has to finish.
    if (facade.hasProxy(ProxyNames.TEMP_SOCIAL_NETWORK)) actions.removeAction(ScenarioNames.SOCIAL_LOGIN_SCENARIO);
    facade.removeProxy(ProxyNames.TEMP_SOCIAL_NETWORK);
    facade.removeProxy(ProxyNames.SOCIAL_NETWORK);
  }
}
