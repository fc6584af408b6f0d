import type { ModelProxy } from '#engine/framework/ModelProxy';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { TimerNames } from '#game/constants/timer/TimerNames';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { SceneLoaderProxy } from '#game/model/assets/SceneLoaderProxy';
import { AudioProxy } from '#game/model/audio/AudioProxy';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { LoginLocalStorageProxy } from '#game/model/login/LoginLocalStorageProxy';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { NetworkRequestsFactory } from '#game/model/network/NetworkRequestsFactory';
import { ChatSocketProxy } from '#game/model/network/socket/ChatSocketProxy';
import { GameSocketProxy } from '#game/model/network/socket/GameSocketProxy';
import { SocketProviderProxy } from '#game/model/network/socket/SocketProviderProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { PopupsManagerProxy } from '#game/model/popups/PopupsManagerProxy';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import { NativeSafeAreaProxy } from '#game/model/scene/NativeSafeAreaProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { TimerProxy } from '#game/model/timer/TimerProxy';
import { UIProxy } from '#game/model/ui/UIProxy';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { PlatformUtils } from '#game/utils/PlatformUtils';

/** The proxies of the whole run, in order. Each is built only when its turn comes, so it may use those before it. */
export function* createProxies(): Generator<ModelProxy> {
  yield* commonProxies();
  if (PlatformUtils.isNative()) yield* nativeProxies();
  if (PlatformUtils.isAndroid()) yield* androidProxies();
  yield lobbyTimer(TimerNames.MATCH, TimerProxy.PERIOD_MINUTE, LobbySceneNotifications.LOBBY_MINUTES_TIMER_TICK);
  yield lobbyTimer(TimerNames.SEGMENT, TimerProxy.PERIOD_SECOND, ContestNotifications.SEGMENT_TIMER_TICK);
}

function* commonProxies(): Generator<ModelProxy> {
  yield new LocalStorageProxy();
  yield new LoginLocalStorageProxy();
  yield new SceneLoaderProxy();
  yield new CurrentSceneProxy();
  yield new PopupsManagerProxy();
  yield new ModelActionsProxy();
  yield new AssetsLoaderProxy();
  yield new NetworkProxy();
  yield new NetworkRequestsFactory();
  yield new UserProxy();
  yield new UserInputProxy();
  yield new ScoreProxy();
  yield new AudioProxy();
  yield new GeolocationProxy();
  yield new SocketProviderProxy();
  yield new GameSocketProxy();
  yield new ChatSocketProxy();
  yield new PlayerProxy();
  yield new UIProxy();
  yield new LevelProxy();
  yield new FeatureProxy();
}

function* nativeProxies(): Generator<ModelProxy> {
  yield new NativeSafeAreaProxy();
}

function* androidProxies(): Generator<ModelProxy> {
  yield* [];
}

const lobbyTimer = (name: string, period: number, tick: string) =>
  new TimerProxy(name, period, tick, [MediatorNames.LOBBY_SCENE], true);
