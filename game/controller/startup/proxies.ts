/*
 * Decides which model proxies exist and in what order they are built. At launch the common ones
 * come first, then those of the platform, then the two lobby timers. For another player only the
 * common ones outside LASTING are built again. Both generators draw on the same common list, so a
 * class added there takes part in both unless it is also put into LASTING.
 */
import type { ModelProxy } from '#engine/framework/ModelProxy';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { TimerNames } from '#game/constants/timer/TimerNames';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ApplicationProxy } from '#game/model/application/ApplicationProxy';
import { NativeSystemProxy } from '#game/model/application/NativeSystemProxy';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { SceneLoaderProxy } from '#game/model/assets/SceneLoaderProxy';
import { AudioProxy } from '#game/model/audio/AudioProxy';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { CupProxy } from '#game/model/cup/CupProxy';
import { GroupPlayoffProxy } from '#game/model/cup/GroupPlayoffProxy';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { GoResultProxy } from '#game/model/game/GoResultProxy';
import { PitchProxy } from '#game/model/game/PitchProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { ApplicationLoadingProxy } from '#game/model/loading/ApplicationLoadingProxy';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';
import { LoginLocalStorageProxy } from '#game/model/login/LoginLocalStorageProxy';
import { AppsflyerProxy } from '#game/model/monitoring/AppsflyerProxy';
import { FacebookEventProxy } from '#game/model/monitoring/FacebookEventProxy';
import { FirebaseEventProxy } from '#game/model/monitoring/FirebaseEventProxy';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { NetworkRequestsFactory } from '#game/model/network/NetworkRequestsFactory';
import { ChatSocketProxy } from '#game/model/network/socket/ChatSocketProxy';
import { GameSocketProxy } from '#game/model/network/socket/GameSocketProxy';
import { SocketProviderProxy } from '#game/model/network/socket/SocketProviderProxy';
import { NewsProxy } from '#game/model/news/NewsProxy';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { PopupsManagerProxy } from '#game/model/popups/PopupsManagerProxy';
import { QuickMatchProxy } from '#game/model/quickMatch/QuickMatchProxy';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import { NativeSafeAreaProxy } from '#game/model/scene/NativeSafeAreaProxy';
import { MatchScheduleProxy } from '#game/model/schedule/MatchScheduleProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { SocialSharingProxy } from '#game/model/sharing/SocialSharingProxy';
import { FriendsProxy } from '#game/model/social/FriendsProxy';
import { PlatformIdentifier } from '#game/model/social/PlatformIdentifier';
import { SocialConfigProxy } from '#game/model/social/SocialConfigProxy';
import { SocialReferrerProxy } from '#game/model/social/SocialReferrerProxy';
import { ContestLiveRewardHandlerProxy } from '#game/model/startBonus/ContestLiveRewardHandlerProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { NativePaymentProxy } from '#game/model/store/NativePaymentProxy';
import { PaymentsProxy } from '#game/model/store/PaymentsProxy';
import { StoreProxy } from '#game/model/store/StoreProxy';
import { WebPaymentProxy } from '#game/model/store/WebPaymentProxy';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TransferWindowProxy } from '#game/model/team/TransferWindowProxy';
import { TimerProxy } from '#game/model/timer/TimerProxy';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { UIProxy } from '#game/model/ui/UIProxy';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { PlatformUtils } from '#game/utils/PlatformUtils';

/**
 * The classes in the lists are built without arguments. TimerProxy needs some, so the timers are
 * made by a function of their own.
 */
type ProxyClass = new () => ModelProxy;

/** These serve the device or the run, whoever plays. The others in common use know the player: the next one gets new ones. */
const LASTING: readonly ProxyClass[] = [
  LocalStorageProxy,
  SceneLoaderProxy,
  CurrentSceneProxy,
  PopupsManagerProxy,
  ModelActionsProxy,
  AssetsLoaderProxy,
  UserInputProxy,
  PaymentsProxy,
  NativePaymentProxy,
  WebPaymentProxy,
  AudioProxy,
  LoadingProxy,
  GeolocationProxy,
];

/** All that start-up registers, in order. Each is built only when its turn comes, so it may use those before it. */
export function* createProxies(): Generator<ModelProxy> {
  // The constructor runs when the caller asks for the next value. The caller must register each
  // proxy before it asks again; collecting them all first would build the later ones while the
  // earlier ones are still unregistered.
  for (const Class of commonProxies()) yield new Class();
  if (PlatformUtils.isNative()) yield* nativeProxies();
  // This test is separate from the one above: a device that passes both gets the four native
  // proxies and then the two for Android.
  if (PlatformUtils.isAndroid()) yield* androidProxies();
  // Timers come last, after the proxies of the platform.
  yield lobbyTimer(TimerNames.MATCH, TimerProxy.PERIOD_MINUTE, LobbySceneNotifications.LOBBY_MINUTES_TIMER_TICK);
  yield lobbyTimer(TimerNames.SEGMENT, TimerProxy.PERIOD_SECOND, ContestNotifications.SEGMENT_TIMER_TICK);
}

/** Like the first ones of a launch, they know nobody. */
export function* createPlayerProxies(): Generator<ModelProxy> {
  // The order of the common list is kept, with the lasting classes left out. Of its 55 entries 11
  // are lasting, so 44 new proxies are built. The platform's proxies and the timers are not built
  // again either. LoadingProxy is among the kept ones, so a value such as loggedIn has to be reset
  // by hand, as the account switch does.
  for (const Class of commonProxies()) if (!LASTING.includes(Class)) yield new Class();
}

/**
 * The order matters: a proxy may use those above it while it is being built, so a new entry
 * belongs below whatever its constructor needs. This is a function because one entry depends on
 * the platform, which is asked again at each call. LocalStorageProxy stands first and is therefore
 * there for all the others.
 */
const commonProxies = (): readonly ProxyClass[] => [
  LocalStorageProxy,
  LoginLocalStorageProxy,
  MonitoringProxy,
  SceneLoaderProxy,
  FriendsProxy,
  CurrentSceneProxy,
  PopupsManagerProxy,
  ModelActionsProxy,
  AssetsLoaderProxy,
  NetworkProxy,
  NetworkRequestsFactory,
  UserProxy,
  UserInputProxy,
  ScoreProxy,
  PlatformIdentifier,
  StoreProxy,
  purchaseProxy(),
  AudioProxy,
  LoadingProxy,
  GameProxy,
  StaminaProxy,
  GoResultProxy,
  GoProcessProxy,
  TeamProxy,
  GeolocationProxy,
  SocketProviderProxy,
  GameSocketProxy,
  ContestProxy,
  SeasonProxy,
  ChatSocketProxy,
  ChatProxy,
  PlayerProxy,
  UIProxy,
  LevelProxy,
  LeaderboardProxy,
  FeatureProxy,
  TutorialProxy,
  ContestLiveRewardHandlerProxy,
  NewsProxy,
  TransferWindowProxy,
  PitchProxy,
  ApplicationProxy,
  DailyBonusProxy,
  GoldenBootProxy,
  ApplicationLoadingProxy,
  CupProxy,
  SocialSharingProxy,
  MatchScheduleProxy,
  TeamApplicationsProxy,
  TrophyProxy,
  GameActionProxy,
  SocialConfigProxy,
  QuickMatchProxy,
  PenaltyGameProxy,
  GroupPlayoffProxy,
];

/**
 * These follow the common proxies, so their constructors may use them, but no constructor in the
 * common list can count on these.
 */
function* nativeProxies(): Generator<ModelProxy> {
  yield new NativeSystemProxy();
  yield new NativeSafeAreaProxy();
  yield new FirebaseEventProxy();
  yield new AppsflyerProxy();
}

/**
 * They come after the native ones at launch and are left out when the player changes.
 */
function* androidProxies(): Generator<ModelProxy> {
  yield new SocialReferrerProxy();
  yield new FacebookEventProxy();
}

/**
 * Gives one class for the single payment entry of the common list. LASTING names all three
 * candidates, so whichever is chosen outlives a change of player; a new candidate must be added
 * there too.
 */
function purchaseProxy(): ProxyClass {
  // The native test goes first and wins if both would hold. A platform that is neither native nor
  // web gets the plain PaymentsProxy.
  if (PlatformUtils.isNative()) return NativePaymentProxy;
  return PlatformUtils.isWeb() ? WebPaymentProxy : PaymentsProxy;
}

/**
 * Both timers share the lobby scene's mediator name and the last argument; they differ in name,
 * period and tick. MATCH ticks by the minute and SEGMENT by the second, each with its own
 * notification, so a listener can follow one without the other.
 */
const lobbyTimer = (name: string, period: number, tick: string) =>
  new TimerProxy(name, period, tick, [MediatorNames.LOBBY_SCENE], true);
