/*
 * Runs the login scenario, with the notification's boolean telling it whether to show the locked
 * screen. The automatic login after the preload passes false. The pictures needed after login are
 * prefetched first, so they can load while the login is under way.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { ApplicationLoadingProxy } from '#game/model/loading/ApplicationLoadingProxy';
import { AFTER_LOGIN_PICTURES } from '#game/model/loading/commonAssets';

export class StartLoginScenarioCommand extends SimpleCommand<boolean> {
  execute({ body: showLockedScreen }: Notification<boolean>): void {
    this.facade.retrieveProxy(AssetsLoaderProxy).prefetch(AFTER_LOGIN_PICTURES);
    const scenario = this.facade.retrieveProxy(ApplicationLoadingProxy).createLoginScenario(showLockedScreen);
    this.facade.retrieveProxy(ModelActionsProxy).runAction(scenario);
  }
}
