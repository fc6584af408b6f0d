import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ApplicationLoadingProxy } from '#game/model/loading/ApplicationLoadingProxy';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';

export class LoadLoadingSceneCommand extends SimpleCommand {
  execute(): void {
    const scenarios = this.facade.retrieveProxy(ApplicationLoadingProxy);
    const actions = this.facade.retrieveProxy(ModelActionsProxy);
    // A reload may come in the middle of the road, and what is left of that walk must not run beside the new one.
    const unfinished = [
      scenarios.PRELOAD_SCENARIO,
      ScenarioNames.LOADING_BACKGROUND_ANIMATION,
      scenarios.LOGIN_SCENARIO,
      scenarios.AFTER_LOGIN_SCENARIO,
      scenarios.LOAD_LOBBY_SCENARIO,
    ];
    for (const name of unfinished) actions.removeAction(name);
    this.facade.retrieveProxy(LoadingProxy).coldStart = true;
    actions.runAction(scenarios.createLoadLoadingSceneAction());
  }
}
