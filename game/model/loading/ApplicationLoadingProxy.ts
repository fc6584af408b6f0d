/*
 * Turns the start-up into named sequences of steps: preload, login, the player's data and finally
 * the lobby scene. The public create methods wrap step lists from the private ones, and
 * LoadingProxy supplies the parts that those lists share. The lists are built afresh on each call
 * from the state of that moment, so a scenario should be created when it is about to run. The same
 * lists, merely counted, give each scenario its share of the loading bar. The step that loads the
 * loading scene itself stands apart and reports no progress.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LoginNotifications } from '#game/constants/login/LoginNotifications';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ProxyNames } from '#game/constants/ProxyNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { SceneNames } from '#game/constants/scene/SceneNames';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { blockInputs, call, pause, send, sequence, unblockInputs, waitFor } from '#game/model/actions/steps';
import { LoadSceneAction } from '#game/model/assets/LoadSceneAction';
import type { LoadingScenarioProgressTrackVO } from '#game/model/loading/vo/LoadingScenarioProgressTrackVO';
import { CreateSocialPlatformAction } from '#game/model/login/CreateSocialPlatformAction';
import { ServerLoginAction } from '#game/model/login/ServerLoginAction';
import { NativeSafeAreaProxy } from '#game/model/scene/NativeSafeAreaProxy';
import { describeProgress } from './describeProgress';
import { LoadingProxy } from './LoadingProxy';

/** Builds the four scenarios that lead from start-up to the lobby. Each name is also that of its input block. */
export class ApplicationLoadingProxy extends ModelProxy {
  static readonly NAME = ProxyNames.APPLICATION_LOADING;

  /**
   * Each name labels both the running action and its entry in the progress track list, so the two
   * must go on using the same field. Otherwise progress could not be matched with its share of the
   * bar.
   */
  readonly PRELOAD_SCENARIO = ScenarioNames.PRELOAD_APPLICATION_SCENARIO;
  readonly LOGIN_SCENARIO = ScenarioNames.LOGIN_SCENARIO;
  readonly AFTER_LOGIN_SCENARIO = OverlayRequests.GET_TEAM;
  readonly LOAD_LOBBY_SCENARIO = ScenarioNames.LOAD_LOBBY_SCENE_SCENARIO;

  constructor() {
    super(ApplicationLoadingProxy.NAME);
  }

  createLoadLoadingSceneAction(): ModelAction {
    const safeArea = this.facade.findProxy(NativeSafeAreaProxy);
    // Without a registered NativeSafeAreaProxy the first entry is falsy, which leaves the scene
    // load as the only action. With one, the safe area is retrieved before the scene loads.
    return sequence([
      safeArea && waitFor('retrieveSafeAreaZone', (done) => safeArea.retrieveSafeAreaZone(done)),
      new LoadSceneAction(SceneNames.LOADING_SCENE, LoadingSceneNotifications.REGISTER_SCENE),
    ]);
  }

  /** @param registerScore puts the score bar on the loading scene */
  createPreloadAppScenario(registerScore: () => void): ModelAction {
    return this.createScenario(this.PRELOAD_SCENARIO, this.createPreloadAppActions(registerScore));
  }

  createLoginScenario(showLockedScreen: boolean): ModelAction {
    return this.createScenario(this.LOGIN_SCENARIO, this.createLoginActions(showLockedScreen));
  }

  createAfterLoginScenario(): ModelAction {
    return this.createScenario(this.AFTER_LOGIN_SCENARIO, this.createAfterLoginActions());
  }

  createLoadLobbyScenario(): ModelAction {
    return this.createScenario(this.LOAD_LOBBY_SCENARIO, this.createLoadLobbyActions());
  }

  /** Divides the bar among the scenarios by the number of steps that each would have now. */
  createLoadingProgressTrackList(): LoadingScenarioProgressTrackVO[] {
    // The lists are built only for their length and then dropped, so the builders must do nothing
    // but create steps. A nested sequence counts as one. Login is counted with the locked screen,
    // which makes seven steps; without that screen it runs six in the same share.
    const counts = [
      [this.PRELOAD_SCENARIO, this.createPreloadAppActions().length],
      [this.LOGIN_SCENARIO, this.createLoginActions(true).length],
      [this.AFTER_LOGIN_SCENARIO, this.createAfterLoginActions().length],
      [this.LOAD_LOBBY_SCENARIO, this.createLoadLobbyActions().length],
    ] as const;
    const total = counts.reduce((sum, [, count]) => sum + count, 0);
    let passed = 0;
    // With 73 preload steps, 7 for the login, 11 after it and 9 for the lobby, the total is 100
    // and the ranges are 0–73, 73–80, 80–91 and 91–100. Each start is computed from the same sum
    // as the end before it, so the ranges meet exactly.
    return counts.map(([actionName, count]) => {
      const start = (100 * passed) / total;
      passed += count;
      return { actionName, persentageRange: [start, (100 * passed) / total] };
    });
  }

  private createScenario(name: string, steps: readonly ModelAction[]): ModelAction {
    return sequence(steps)
      .setProgressNotification(LoadingSceneNotifications.LOADING_PROGRESS_UPDATED)
      .setActionName(name);
  }

  /**
   * The default callback serves the counting, where the steps never run. Unlike the other three
   * lists, this one puts no block on the inputs.
   */
  private createPreloadAppActions(registerScore = () => {}): ModelAction[] {
    return [
      send(LoadingSceneNotifications.SET_ACTIVE_SCREEN, LoadingSceneScreenType.PROGRESS),
      describeProgress('scene.loading.progressCommonAssets'),
      pause(MonitoringNotifications.APPLICATION_LAUNCH),
      ...this.loading.createCommonLoadingActions(),
      call(registerScore),
      send(ApplicationNotifications.PRELOAD_COMPLETED),
    ];
  }

  /**
   * The platform's proxy has to be in place before the server login, so the order of those two
   * actions matters. Inputs are released before the completion is announced, the reverse of the
   * order in createAfterLoginActions.
   */
  private createLoginActions(showLockedScreen: boolean): ModelAction[] {
    return [
      blockInputs(this.LOGIN_SCENARIO),
      describeProgress('scene.loading.progressLoggingIn'),
      ...(showLockedScreen ? [send(LoadingSceneNotifications.SET_ACTIVE_SCREEN, LoadingSceneScreenType.LOCKED)] : []),
      new CreateSocialPlatformAction(),
      new ServerLoginAction(),
      unblockInputs(this.LOGIN_SCENARIO),
      send(LoginNotifications.SERVER_LOGIN_COMPLETED),
    ];
  }

  private createAfterLoginActions(): ModelAction[] {
    return [
      blockInputs(this.AFTER_LOGIN_SCENARIO),
      describeProgress('scene.loading.progressGettingPlayerData'),
      ...this.loading.createAfterLoginLoadingActions(),
      send(ApplicationNotifications.AFTER_LOGIN_LOADING_STAGE_COMPLETED),
      unblockInputs(this.AFTER_LOGIN_SCENARIO),
    ];
  }

  /**
   * A cold start adds at most one catch-up request, while any other run repeats the whole
   * after-login list. The block goes on first and comes off last, so it also spans the scene load
   * and the notification that continues the team creation.
   */
  private createLoadLobbyActions(): ModelAction[] {
    return [
      blockInputs(this.LOAD_LOBBY_SCENARIO),
      describeProgress('scene.loading.progressEstablishingConnection'),
      ...(this.loading.coldStart ? this.loading.createCatchUpActions() : this.loading.createAfterLoginLoadingActions()),
      ...this.loading.createLoadingLobbyActions(),
      describeProgress('scene.loading.progressGettingThingsReady'),
      new LoadSceneAction(SceneNames.LOBBY_SCENE, LobbySceneNotifications.SCENE_LOADED),
      send(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.TEAM_CREATION),
      unblockInputs(this.LOAD_LOBBY_SCENARIO),
    ];
  }

  /**
   * Looked up at each use, so that constructing this proxy does not require LoadingProxy to be
   * registered already.
   */
  private get loading(): LoadingProxy {
    return this.facade.retrieveProxy(LoadingProxy);
  }
}
