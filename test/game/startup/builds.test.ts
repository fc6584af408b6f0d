/*
 * Runs the startup command on a prepared device and checks what it leaves behind for each
 * platform, launch count and host. The launches go through one helper, which returns the prepared
 * game together with the few startup notifications whose order matters. The tests then read the
 * shared facade, the device storage and the recorded service calls. Since the facade is global,
 * each check describes the latest launch only.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { HeadlessHost } from '#engine/headless/HeadlessHost';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { StartupCommand } from '#game/controller/StartupCommand';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { NativePaymentProxy } from '#game/model/store/NativePaymentProxy';
import { PaymentsProxy } from '#game/model/store/PaymentsProxy';
import { WebPaymentProxy } from '#game/model/store/WebPaymentProxy';
import { MemoryStore } from '#game/platform/MemoryStore';
import { I18n } from '#game/utils/I18n';
import { TimeParser } from '#game/utils/TimeParser';
import { type GameOptions, prepareDevice } from '#test/support/game';

const { BROWSER, AMAZON, ANDROID, IOS } = BuildTypePlatform;

const NEW_USER = 'monitoringRegisterNewUserCommands';
const PUSH = 'pushNotificationInit';
const LOAD_SCENE = 'loadingSceneNotificationsLoadScene';
const PHONE_PROXIES = ['firebaseEventProxy', 'appsflyerProxy'];
const ANDROID_PROXIES = [...PHONE_PROXIES, 'socialReferrerProxy', 'facebookEventProxy'];

beforeEach(() => void vi.spyOn(console, 'log').mockReturnValue());

/**
 * Translations and time maps are set up by hand before the command runs, because nothing else in
 * this helper does it. The recorder is narrowed to four names, so the sent list shows their
 * relative order and ignores whatever else startup sends.
 */
function launch(options: GameOptions) {
  const game = prepareDevice(options);
  I18n.init();
  TimeParser.initMaps();
  new StartupCommand().execute();
  return { ...game, sent: game.recorder.only('initNetworkConfig', NEW_USER, PUSH, LOAD_SCENE) };
}

it.each([
  { platform: ANDROID, between: [NEW_USER, PUSH], proxies: ANDROID_PROXIES },
  { platform: AMAZON, between: [NEW_USER, PUSH], proxies: ANDROID_PROXIES },
  { platform: IOS, between: [NEW_USER], proxies: PHONE_PROXIES },
  { platform: BROWSER, between: [NEW_USER], proxies: [] },
])('sets up the first launch of build $platform', ({ platform, between, proxies }) => {
  const game = launch({ settings: { platform, keys: { attribution: 'key' } } });
  // The attribution key from the settings comes out as devKey. The browser build must make no
  // service call at all, even though it is given the same key.
  const attribution = {
    devKey: 'key',
    waitForATTUserAuthorization: 10,
    isDebug: false,
    onInstallConversionDataListener: true,
  };
  expect(game.sent).toEqual(['initNetworkConfig', ...between, LOAD_SCENE]);
  // Filtering the longest list keeps its order, so the shorter expected lists must be written in
  // that order too.
  expect(ANDROID_PROXIES.filter((name) => facade.hasProxy(name))).toEqual(proxies);
  expect(game.platform.services.calls).toEqual(platform === BROWSER ? [] : [['initSdk', attribution]]);
});

it('counts the launches, and treats only the first as new', () => {
  const storage = new MemoryStore();
  const read = () => ['sessionCount', 'userStatus', 'firstLaunchTs'].map((key) => storage.getItem(key));
  const options = { settings: { platform: ANDROID }, platform: { storage } };
  launch(options);
  // The stored stamp is compared with the clock as read after the launch, so this holds only while
  // the clock stands still in between.
  expect([read(), facade.retrieveProxy(MonitoringProxy).firstSession]).toEqual([
    ['1', '1', `${engine.clock.date()}`],
    true,
  ]);

  // A recognisable value replaces the stamp: if the second launch wrote the time again, the 5
  // would be gone.
  storage.setItem('firstLaunchTs', '5');
  expect(launch(options).sent).toEqual(['initNetworkConfig', LOAD_SCENE]);
  expect([read(), facade.retrieveProxy(MonitoringProxy).firstSession]).toEqual([['2', '2', '5'], false]);
  expect(['monitoringApplicationLaunch', 'monitoringReset'].map((name) => facade.hasCommand(name))).toEqual([
    true,
    false,
  ]);
});

// Neither the host name nor the device kind decides alone: localhost reports on a mobile device
// but not on a desktop one.
it.each([
  { hostName: '192.168.0.23', isMobile: true, reports: false },
  { hostName: 'localhost', isMobile: false, reports: false },
  { hostName: 'localhost', isMobile: true, reports: true },
  { hostName: '127.0.0.1', isMobile: false, reports: true },
])('keeps a development host out of the funnel: %j', ({ reports, ...device }) => {
  launch({ host: { device: { ...new HeadlessHost().device, ...device } } });
  const names = ['monitoringReportFunnelEvent', 'monitoringReportGeneralEvent', 'monitoringApplicationHalfLoaded'];
  expect(names.map((name) => facade.hasCommand(name))).toEqual([reports, reports, reports]);
  // The half-loaded trigger belongs to exactly 50 percent, so 49 gives an empty list on every
  // host.
  expect([49, 50].map((percentage) => facade.retrieveProxy(LoadingProxy).getLoadingTriggers(percentage))).toEqual([
    [],
    reports ? [names[2]] : [],
  ]);
  // Errors are still reported from a development host; only the funnel and general events depend
  // on it.
  expect(facade.hasCommand('monitoringReportFunnelError')).toBe(true);
});

it.each([
  { platform: ANDROID, count: 63, payments: NativePaymentProxy },
  { platform: IOS, count: 61, payments: NativePaymentProxy },
  { platform: BROWSER, count: 57, payments: WebPaymentProxy },
  { platform: BROWSER, instantGames: true, count: 57, payments: PaymentsProxy },
])('registers $count proxies on build $platform', ({ platform, instantGames, count, payments }) => {
  // The global has to exist before the launch. The platform setting stays BROWSER, so its presence
  // alone switches the payments proxy.
  if (instantGames) vi.stubGlobal('FBInstant', {});
  const register = vi.spyOn(facade, 'registerProxy');
  launch({ settings: { platform } });
  const names = register.mock.calls.map(([proxy]) => proxy.proxyName);
  // Comparing the number of distinct names as well catches a proxy registered twice in place of
  // another.
  expect([names.length, new Set(names).size]).toEqual([count, count]);
  expect(facade.retrieveProxy(PaymentsProxy).constructor).toBe(payments);
});
