import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ApplicationLoadingProxy } from '#game/model/loading/ApplicationLoadingProxy';

export class StartLoginScenarioCommand extends SimpleCommand<boolean> {
  execute({ body: showLockedScreen }: Notification<boolean>): void {
    const scenario = this.facade.retrieveProxy(ApplicationLoadingProxy).createLoginScenario(showLockedScreen);
    this.facade.retrieveProxy(ModelActionsProxy).runAction(scenario);
  }
}
