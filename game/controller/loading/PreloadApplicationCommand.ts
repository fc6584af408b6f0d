import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { ApplicationLoadingProxy } from '#game/model/loading/ApplicationLoadingProxy';
import { POPUP_ASSETS, SCREEN_ASSETS, SOUNDS } from '#game/model/loading/commonAssets';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';
import { LoginLocalStorageProxy } from '#game/model/login/LoginLocalStorageProxy';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import { UIProxy } from '#game/model/ui/UIProxy';
import { LoadingSceneMediator } from '#game/view/mediators/loading/LoadingSceneMediator';
import { registerScoreBar } from '#game/view/mediators/score/registerScoreBar';

export class PreloadApplicationCommand extends SimpleCommand {
  execute(): void {
    // The preload plays on a fresh loading scene, and leaves the score bar there. A reload leads to such a scene.
    const scene = this.facade.retrieveProxy(CurrentSceneProxy).getCurrentSceneName();
    if (scene !== MediatorNames.LOADING_SCENE || this.facade.hasMediator(MediatorNames.SCORE)) {
      this.sendNotification(ApplicationNotifications.RELOAD_APPLICATION);
      return;
    }
    const loading = this.facade.retrieveProxy(LoadingProxy);
    const scenarios = this.facade.retrieveProxy(ApplicationLoadingProxy);
    loading.loggedIn = Boolean(this.facade.retrieveProxy(LoginLocalStorageProxy).lastLoginPlatform);
    loading.loadingScenarioTrackProgressList = scenarios.createLoadingProgressTrackList();
    loading.registerLoadingTrigger(
      UIProxy.PERCENTAGE_LOADING_BACKGROUND_SLIDE,
      LoadingSceneNotifications.SLIDE_BACKGROUND,
    );
    // The steps load one asset after another, and would otherwise each wait out a round trip.
    this.facade.retrieveProxy(AssetsLoaderProxy).prefetch([...POPUP_ASSETS, ...SCREEN_ASSETS, ...SOUNDS]);
    this.facade
      .retrieveProxy(ModelActionsProxy)
      .runAction(scenarios.createPreloadAppScenario(() => this.registerScore()));
  }

  /** The bar waits hidden on the loading scene until team creation shows it. */
  private registerScore(): void {
    const scene = this.facade.retrieveMediator(LoadingSceneMediator);
    if (scene) registerScoreBar(scene.scoreContainer);
    this.sendNotification(ScoreNotifications.SET_VISIBLE, false);
  }
}
