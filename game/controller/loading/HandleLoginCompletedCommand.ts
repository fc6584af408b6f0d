import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ApplicationLoadingProxy } from '#game/model/loading/ApplicationLoadingProxy';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';

/** No platform is left after a refused guest login, or when the stored one does not exist on this build. */
export class HandleLoginCompletedCommand extends SimpleCommand {
  execute(): void {
    if (!this.facade.hasProxy(SocialNetworkProxy)) {
      this.sendNotification(LoadingSceneNotifications.OPEN_LOGIN_SCREEN);
      return;
    }
    const scenario = this.facade.retrieveProxy(ApplicationLoadingProxy).createAfterLoginScenario();
    this.facade.retrieveProxy(ModelActionsProxy).runAction(scenario);
  }
}
