/*
 * Checks what the game reports about itself: funnel events, request failures, install data, push
 * topics and crashes. Cases call start to get a game with a chosen build and chosen stored values,
 * send notifications, and read the calls recorded by the fake services, the storage and the HTTP
 * client. Stored values carry state from one launch to the next, so a second start with such
 * values acts as a later launch. Timeouts follow the engine clock through sleep, while promises
 * settle when setImmediate is awaited.
 */
import { setImmediate } from 'node:timers/promises';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { SegmentationUserType } from '#game/constants/user/SegmentationUserType';
import { MonitoringHandleNativeCrashDataRecievedCommand } from '#game/controller/monitoring/crash/MonitoringHandleNativeCrashDataRecievedCommand';
import { MonitoringResetStorageDataCommand } from '#game/controller/monitoring/crash/MonitoringResetStorageDataCommand';
import { StartupCommand } from '#game/controller/StartupCommand';
import { AppCenterProxy } from '#game/model/monitoring/AppCenterProxy';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { PushNotificationProxy } from '#game/model/monitoring/PushNotificationProxy';
import { NetworkError } from '#game/model/network/NetworkError';
import { UserProxy } from '#game/model/user/UserProxy';
import { MemoryStore } from '#game/platform/MemoryStore';
import { sleep } from '#test/support/engine';
import { assembleGame } from '#test/support/game';
import type { NotificationRecorder } from '#test/support/NotificationRecorder';

const { BROWSER, ANDROID, IOS } = BuildTypePlatform;

// Silences the console and also records its calls, which the push token case reads later.
beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
});

/**
 * Runs just the monitoring part of the startup on a game with the given storage. The result merges
 * game and platform, and logged is a function so that it shows the calls made up to the moment it
 * is used.
 */
function start(build: BuildTypePlatform, stored: Record<string, string> = {}) {
  const game = assembleGame({ settings: { platform: build }, platform: { storage: new MemoryStore(stored) } });
  new StartupCommand().initMonitoring();
  const { services } = game.platform;
  // Service calls are tuples that start with a name; push and crash calls are left out here.
  const logged = () => services.calls.filter(([call]) => call === 'firebase' || call === 'facebook');
  return { ...game, ...game.platform, logged, monitoring: facade.retrieveProxy(MonitoringProxy) };
}

function report(...events: string[]): void {
  for (const event of events) facade.sendNotification('monitoringReportFunnelEvent', event);
}

/**
 * The parameters expected with each Firebase event while nothing is stored and nobody has logged
 * in.
 */
const COMMON = { first_session: true, debug: false };

describe('the funnel', () => {
  // Sending twice separates events that go out once from those that may repeat. Numbered names
  // pass through unchanged. "constructor" exists on every plain object, so a careless lookup would
  // find it; it must count as an unknown event.
  it.each([
    ['goClicked', ['go_clicked']],
    ['slotSpin_7', ['slotSpin_7']],
    ['passMinigameStage_2', ['passMinigameStage_2']],
    ['tutorialStep_module_1_step_2', ['tutorialStep_module_1_step_2']],
    ['openStoreClicked', ['open_store_Clicked', 'open_store_Clicked']],
    ['loginInvitationClosed', ['login_invitation_closed', 'login_invitation_closed']],
    ['constructor', []],
  ])('reports %s, sent twice, as %j', (event, names) => {
    const { logged } = start(IOS);
    report(event, event);
    expect(logged()).toEqual(names.map((name) => ['firebase', name, COMMON]));
  });

  // On Android these two go to both services, with Facebook first and under its own event name and
  // parameters. Firebase still gets the common ones.
  it.each([
    ['outOfStamina', 'fb_mobile_tutorial_completion', { fb_success: true, fb_content_id: 1 }, 'out_of_stamina'],
    ['conversionLevelUp5', 'fb_mobile_achievement_unlocked', { fb_description: 'Second login' }, 'conversion_level_5'],
  ])('reports %s to Facebook first on Android', (event, facebookName, params, firebaseName) => {
    const { logged } = start(ANDROID);
    report(event);
    expect(logged()).toEqual([
      ['facebook', facebookName, params],
      ['firebase', firebaseName, COMMON],
    ]);
  });

  it('remembers across launches what it has let through, also without a service and after a damaged list', () => {
    // The stored text is valid JSON but not a list, so it counts as empty. The browser build logs
    // nothing, yet it still records that goClicked is used up; productClicked may repeat and is
    // not written down.
    const web = start(BROWSER, { funnelForbiddenEvents: '{"a":1}' });
    report('goClicked', 'productClicked');
    expect([web.logged(), web.storage.getItem('funnelForbiddenEvents')]).toEqual([[], '["goClicked"]']);
    // A later launch on a phone with that list must stay silent, although the event never reached
    // a service.
    const phone = start(IOS, { funnelForbiddenEvents: '["goClicked"]' });
    report('goClicked');
    expect(phone.logged()).toEqual([]);
  });

  it('adds what belongs to a login or a product, and leaves out what is unknown', () => {
    const { logged, monitoring } = start(IOS, { userStatus: '2' });
    // No product has been clicked and no user is known yet, so this event carries the two common
    // parameters alone.
    report('productClicked');
    monitoring.lastStoreProductClicked = 'gold_1';
    facade.retrieveProxy(UserProxy).setData({
      firstLogin: false,
      credentials: [{ credentialType: SocialPlatformType.GUEST, credentialValue: '' }],
      segmentationType: { 0: SegmentationUserType.A, 1: SegmentationUserType.B },
    });
    report('productClicked', 'loggedIn');
    const known = { first_session: false, debug: false, math_segmentation: 'A', tutorial_segmentation: 'B' };
    // The strict comparison also fails on keys that hold undefined, so unknown values must be
    // absent and not merely unset. Entry 0 of the segmentation becomes the math group and entry 1
    // the tutorial group.
    expect(logged().map(([, , params]) => params)).toStrictEqual([
      { first_session: false, debug: false },
      { ...known, product_id: 'gold_1' },
      { ...known, login_platform: 'GUEST', first_login: false },
    ]);
  });

  it('goes on to Firebase when Facebook throws, and never throws itself', () => {
    const { services, storage, logged } = start(ANDROID);
    const crash = () => {
      throw new Error('Broken');
    };
    // The replacement records nothing, so only the Firebase call can appear in the log.
    services.appEvents.logEvent = crash;
    report('outOfStamina');
    expect(logged()).toEqual([['firebase', 'out_of_stamina', COMMON]]);
    // Storing the used-up event now fails as well, and the error must not reach the code that sent
    // the notification.
    storage.setItem = crash;
    expect(() => report('goClicked')).not.toThrow();
  });
});

// Two failures lead to one crash report with nothing stored, and to none when a user status is
// already there. In both rows firstSession is false afterwards.
it.each([
  [{}, 1],
  [{ userStatus: '1' }, 0],
])('with %j stored, reports %i of two request failures, which end the first session', (stored, count) => {
  const { http, monitoring } = start(BROWSER, stored);
  // Keeps the failures from opening a message popup, so the request list holds nothing but crash
  // reports.
  facade.removeCommand('loadMessagePopup');
  for (const code of [-1, 300]) facade.sendNotification('handleServerError', new NetworkError(code, ''));
  expect([http.paths, monitoring.firstSession]).toEqual([Array(count).fill('/reportCrash'), false]);
});

// In the first row a new id of 64 hex digits is made and stored, and the login flag turns from
// false to true. A known id is kept and leaves the flag alone.
it.each([
  ['', true],
  ['known', false],
])('with the install id "%s", the next login is the first: %s', (userGUID, isNew) => {
  const { monitoring, storage } = start(BROWSER, { userGUID, loginNeverPerformed: 'false' });
  expect(monitoring.guid).toMatch(isNew ? /^[0-9a-f]{64}$/ : /^known$/);
  expect([storage.getItem('userGUID'), storage.getItem('loginNeverPerformed')]).toEqual([monitoring.guid, `${isNew}`]);
});

describe('the launch step', () => {
  const launch = () => facade.sendNotification('monitoringApplicationLaunch');
  const continues = ({ recorder }: { recorder: NotificationRecorder }) => recorder.bodiesOf('continueScenarioByName');

  // These launches have nothing to ask the plugins, so the preload continues within the same call,
  // without waiting for a promise or the clock, and does so again on a second launch.
  it.each([
    [BROWSER, {}],
    [ANDROID, { userStatus: '1' }],
  ])('continues the preload at once, every time: build %i with %j', (build, stored) => {
    const game = start(build, stored);
    launch();
    launch();
    expect(continues(game)).toEqual(['preloadScenario', 'preloadScenario']);
  });

  // Both phone builds report the deferred link. The referrer is used on Android only: the iOS row
  // offers "friend" as well and still keeps "earlier".
  it.each([
    [ANDROID, 'friend', 'friend'],
    [ANDROID, '', 'earlier'],
    [IOS, 'friend', 'earlier'],
  ])('on build %i reports the link, and of the referrer "%s" keeps "%s"', async (build, referrer, kept) => {
    const game = start(build, { referrerKey: 'earlier' });
    game.services.appEvents.getDeferredApplink = async () => 'game://advert';
    game.phone.installReferrer = { getReferrer: async () => ({ referrer }) };
    launch();
    // Lets the promises of both plugins settle before the results are read.
    await setImmediate();
    expect(game.logged()).toEqual([['firebase', 'app_launch', { ...COMMON, install_link: 'game://advert' }]]);
    expect([game.storage.getItem('referrerKey'), continues(game)]).toEqual([kept, ['preloadScenario']]);
  });

  it('gives each query half a second, and keeps a late referrer', async () => {
    const game = start(ANDROID);
    // Replaced once getReferrer is called, so that the test can answer the query after its time is
    // up.
    let answer = (_: { referrer: string }) => {};
    // Never settles, so only the time limit can end this query.
    game.services.appEvents.getDeferredApplink = () => new Promise(() => {});
    game.phone.installReferrer = {
      getReferrer: () =>
        new Promise((resolve) => {
          answer = resolve;
        }),
    };
    launch();
    // Two limits of 500 ms, one after the other, end at 1000 ms; one millisecond earlier the
    // preload must still wait.
    sleep(999);
    expect(continues(game)).toEqual([]);
    sleep(1);
    // The link timed out, so the launch is reported without install_link.
    expect(game.logged()).toEqual([['firebase', 'app_launch', COMMON]]);
    answer({ referrer: 'late' });
    await setImmediate();
    // The late answer is still stored, but it must not continue the preload a second time.
    expect([game.storage.getItem('referrerKey'), continues(game)]).toEqual(['late', ['preloadScenario']]);
  });

  it.each([undefined, { getReferrer: () => Promise.reject('No store') }])(
    'does not wait for plugins that are missing or fail',
    async (plugin) => {
      const game = start(ANDROID);
      Object.assign(game.services, { appEvents: undefined });
      game.phone.installReferrer = plugin;
      launch();
      // The clock is not moved here, so the preload has to go on without using up either time
      // limit.
      await setImmediate();
      expect(continues(game)).toEqual(['preloadScenario']);
    },
  );
});

it('subscribes to the push topics only through a registered proxy, and never logs the token', async () => {
  const { services } = start(ANDROID);
  // Sent before the proxy is registered. The full list of calls below begins with the later init,
  // so this one must do nothing.
  facade.sendNotification('pushNotificationInit');
  facade.registerProxy(new PushNotificationProxy());
  for (const name of ['pushNotificationInit', 'pushNotificationUnsubscribe']) {
    facade.sendNotification(name);
    // Lets the chain from permission to token to subscription finish before the next notification
    // is sent.
    await setImmediate();
  }
  expect(services.calls).toEqual([
    ['hasPermission'],
    ['requestPermission'],
    ['getToken'],
    ['subscribe', 'firstDayNotification'],
    ['unsubscribe', 'firstDayNotification'],
  ]);
  // The whole log is searched as text, so the token would be found inside nested arguments too.
  expect(JSON.stringify(vi.mocked(console.log).mock.calls)).not.toContain('push-token');
});

// The stored event is sent as a report only if the last session crashed. In all three rows
// lastEvent ends as null, and a failed query counts as no crash, so an old event cannot be blamed
// for a later one.
it.each([
  ['crashed', async () => true, [{ name: 'goClicked' }]],
  ['ended well', async () => false, []],
  ['is unknown', () => Promise.reject(), []],
])('forgets the last event of a session that %s, and reports only a crash', async (_, answer, reports) => {
  const { services, http, storage } = start(ANDROID, { lastEvent: '{"name":"goClicked"}' });
  Object.assign(services.crashes ?? {}, { hasCrashedInLastSession: answer });
  // Both commands are registered by hand, since the check merely sends notifications and these do
  // the reporting and the reset.
  facade.registerCommand('monitoringNativeCrashDataRecieved', MonitoringHandleNativeCrashDataRecievedCommand);
  facade.registerCommand('monitoringResetStorageData', MonitoringResetStorageDataCommand);
  new AppCenterProxy().checkCrashedInLastSession();
  await setImmediate();
  expect([http.calls.map(({ body }) => body), storage.getItem('lastEvent')]).toEqual([reports, 'null']);
});
