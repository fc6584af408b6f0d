import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ProxyNames } from '#game/constants/ProxyNames';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ApplicationLoadingProxy } from '#game/model/loading/ApplicationLoadingProxy';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';
import { NetworkProxy } from '#game/model/network/NetworkProxy';

export class LoadLoadingSceneCommand extends SimpleCommand {
  execute(): void {
    const scenario = this.facade.retrieveProxy(ApplicationLoadingProxy).createLoadLoadingSceneAction();
    this.endWhatIsUnderWay();
    this.facade.retrieveProxy(LoadingProxy).coldStart = true;
    this.facade.retrieveProxy(ModelActionsProxy).runAction(scenario);
  }

  /** A reload may come in the middle of any flow, request or sign-in. None may go on beside the new walk. */
  private endWhatIsUnderWay(): void {
    this.facade.retrieveProxy(ModelActionsProxy).stopAll();
    this.facade.retrieveProxy(NetworkProxy).abandonRequests();
    this.facade.removeProxy(ProxyNames.TEMP_SOCIAL_NETWORK);
    this.facade.removeProxy(ProxyNames.SOCIAL_NETWORK);
  }
}
