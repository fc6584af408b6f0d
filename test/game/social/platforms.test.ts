/*
 * Checks the social platforms: which ones a build offers, and how login and logout end when a
 * service answers, refuses, throws or stays silent. For the sign-in tests setUp builds a game and
 * one platform proxy, and its logIn returns the outcomes recorded until the time-outs have passed.
 * Tests bend the fake services through signIn.choice or spoil, and must do so before they call
 * logIn. The last test covers how the game names its platform to the server and whether payments
 * are available.
 */
import { setImmediate } from 'node:timers/promises';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { Environment } from '#game/constants/network/Environment';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { CreateSocialPlatformAction } from '#game/model/login/CreateSocialPlatformAction';
import { PlatformIdentifier } from '#game/model/social/PlatformIdentifier';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { sleep } from '#test/support/engine';
import { ALEX } from '#test/support/FakeSignIn';
import { assembleGame } from '#test/support/game';

const { BROWSER, AMAZON, ANDROID, IOS } = BuildTypePlatform;
const {
  FB_STANDALONE: FACEBOOK,
  GOOGLE_STANDALONE: GOOGLE,
  APPLE_STANDALONE: APPLE,
  GUEST,
  STAGE_GUEST,
} = SocialPlatformType;

const SIGN_INS = [
  { name: 'Facebook on a phone', build: ANDROID, type: FACEBOOK },
  { name: 'Facebook in a page', build: BROWSER, type: FACEBOOK },
  { name: 'Google on a phone', build: ANDROID, type: GOOGLE },
  { name: 'Google in a page', build: BROWSER, type: GOOGLE },
  { name: 'Apple', build: IOS, type: APPLE },
];

/**
 * This promise never settles, so nothing but a time-out in the code under test can end the wait.
 */
const never = () => new Promise<never>(() => {});
const refuse = () => Promise.reject(new Error('Refused'));
/**
 * Throws at once instead of returning a rejected promise. A catch chained to the result alone
 * would miss it, so this is a case of its own beside refuse.
 */
const crash = () => {
  throw new Error('No such plugin');
};
const MISHAPS = Object.entries({ fails: refuse, throws: crash, 'stays silent': never });

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
});

function setUp(build: BuildTypePlatform, type: SocialPlatformType) {
  const game = assembleGame({
    settings: { platform: build, keys: { facebookAppId: '123', googleClientId: 'client' } },
  });
  const proxy = new CreateSocialPlatformAction().createSocialNetworkProxy(type, SocialNetworkProxy.NAME);
  if (!proxy) throw new Error(`The build has no ${type}`);
  /** How a login has ended when every time-out is over: once, one way or the other, if all is well. */
  async function logIn(): Promise<string[]> {
    // Outcomes of an earlier login are dropped, so that a test can log in repeatedly and compare
    // each result by itself.
    game.recorder.clear();
    // The login isn't awaited, because with a silent service it may not settle before the time is
    // moved on below.
    proxy?.init().then(() => proxy.login(() => facade.sendNotification('completed'), 'failed'));
    await waitOut();
    return game.recorder.only('completed', 'failed');
  }
  return { ...game, signIn: game.platform.signIn, proxy, logIn };
}

/**
 * The first turn of the event loop lets pending promises reach the point where they start their
 * timers. Then 20 seconds pass, and the second turn lets the callbacks of expired timers finish.
 */
async function waitOut(): Promise<void> {
  await setImmediate();
  sleep(20_000);
  await setImmediate();
}

/** The stand-ins have one object for each service, with calls of different types. */
const spoil = (service: object, call: string, mishap: () => unknown) => Object.assign(service, { [call]: mishap });

it.each([
  [BROWSER, false, [FACEBOOK, GOOGLE, GUEST]],
  [AMAZON, true, [FACEBOOK, GOOGLE, GUEST, STAGE_GUEST]],
  [IOS, false, [FACEBOOK, GOOGLE, APPLE, GUEST]],
])('build %i with debug %s has the platforms %j, all but the guest counting as connected', (platform, debug, types) => {
  assembleGame({ settings: { platform, debug } });
  const factory = new CreateSocialPlatformAction();
  // A type that the build doesn't offer yields nothing, and the empty array makes flatMap drop it.
  // The expected lists therefore follow the order of the values in SocialPlatformType.
  const proxies = Object.values(SocialPlatformType).flatMap(
    (type) => factory.createSocialNetworkProxy(type, 'any') ?? [],
  );
  expect(proxies.map((proxy) => proxy.getNetworkType())).toEqual(types);
  // STAGE_GUEST, which appears in the row with debug on, counts as connected although it is a
  // guest platform too.
  expect(proxies.filter((proxy) => !proxy.isSocialPlatformConnected()).map((proxy) => proxy.getNetworkType())).toEqual([
    GUEST,
  ]);
});

describe.each(SIGN_INS)('$name', ({ build, type }) => {
  it.each(['cancel', 'fail'] as const)('fails once when the dialog ends in "%s"', async (choice) => {
    const { signIn, proxy, logIn, recorder } = setUp(build, type);
    signIn.choice = choice;
    expect(await logIn()).toEqual(['failed']);
    expect(proxy.getUserInfo()).toBeUndefined();
    // Of these sign-ins just Google on Android reports the failure to the funnel; for the others
    // the list has to be empty.
    expect(recorder.bodiesOf('monitoringReportFunnelEvent')).toEqual(
      type === GOOGLE && build === ANDROID ? ['googleLoginFailed'] : [],
    );
  });

  it('leaves the player time for the dialog, but fails when it never answers', async () => {
    const { signIn, logIn, recorder } = setUp(build, type);
    signIn.choice = 'silent';
    // After 20 seconds there is no outcome yet, and after 101 more there is one failure. The limit
    // for the dialog thus lies between 20 and 121 seconds, longer than the time-outs of the silent
    // calls further down.
    expect(await logIn()).toEqual([]);
    sleep(101_000);
    await setImmediate();
    expect(recorder.only('completed', 'failed')).toEqual(['failed']);
  });
});

// The slice leaves out Apple, the last entry.
it.each(SIGN_INS.slice(0, 4))(
  '$name shows its dialog only to a player who is not signed in',
  async ({ build, type }) => {
    const { signIn, proxy, logIn } = setUp(build, type);
    // Array elements are evaluated in order, so the dialogs are counted after both logins: the
    // second one completed without a new dialog.
    expect([await logIn(), await logIn(), signIn.dialogs.length]).toEqual([['completed'], ['completed'], 1]);
    expect(proxy.getUserInfo()).toEqual({ id: proxy.getToken(), fullName: 'Alex Striker', avatarUrl: ALEX.picture });
    // logout reports its end through a callback, which the promise makes awaitable. The next login
    // must open a second dialog, which proves that the session is gone.
    await new Promise<void>((resolve) => proxy.logout(resolve));
    await logIn();
    expect(signIn.dialogs).toHaveLength(2);
  },
);

describe.each(MISHAPS)('a service that %s', (_, mishap) => {
  it.each([
    [ANDROID, FACEBOOK, 'facebook', 'getLoginStatus'],
    [ANDROID, FACEBOOK, 'facebook', 'api'],
    [BROWSER, FACEBOOK, 'facebookWeb', 'api'],
    [BROWSER, GOOGLE, 'googleWeb', 'load'],
    [BROWSER, GOOGLE, 'googleWeb', 'init'],
  ] as const)('fails the login: build %i, %s, %s.%s', async (build, type, service, call) => {
    const { signIn, logIn } = setUp(build, type);
    // One call of one service is replaced while the rest keep working, so the failure can be
    // traced to that step of the login.
    spoil(signIn[service], call, mishap);
    expect(await logIn()).toEqual(['failed']);
  });

  it("is followed by Google's dialog at the silent sign-in", async () => {
    const { signIn, logIn } = setUp(ANDROID, GOOGLE);
    spoil(signIn.google, 'trySilentLogin', mishap);
    // A failed silent sign-in isn't a failed login. It leads to the dialog, and the login
    // completes through that.
    expect([await logIn(), signIn.dialogs]).toEqual([['completed'], ['Google']]);
  });

  it.each([
    [ANDROID, FACEBOOK, 'facebook'],
    [BROWSER, FACEBOOK, 'facebookWeb'],
    [ANDROID, GOOGLE, 'google'],
  ] as const)('does not hold the logout up: build %i, %s', async (build, type, service) => {
    const { signIn, proxy } = setUp(build, type);
    const done = vi.fn();
    spoil(signIn[service], 'logout', mishap);
    proxy.logout(done);
    await waitOut();
    // The callback has to come even when the service never answers, and a late or failed answer
    // must not call it twice.
    expect(done).toHaveBeenCalledOnce();
  });
});

// The call itself succeeds here, so the login has to look into the answer: a missing profile and
// one that carries an error both count as failures.
it.each([undefined, { error: { code: 190 } }])('fails a Facebook login whose profile is %j', async (profile) => {
  const { signIn, logIn } = setUp(ANDROID, FACEBOOK);
  spoil(signIn.facebook, 'api', async () => profile);
  expect(await logIn()).toEqual(['failed']);
});

it("asks Facebook's web SDK for the profile, and clears its cookie before the logout completes", async () => {
  const { signIn, proxy, logIn } = setUp(BROWSER, FACEBOOK);
  // The spies record the calls and still pass them on to the fake service, so the login and logout
  // run as usual.
  const [login, api, setCookie] = (['login', 'api', 'setCookie'] as const).map((call) =>
    vi.spyOn(signIn.facebookWeb, call),
  );
  await logIn();
  expect(login).toHaveBeenCalledWith({ scope: 'public_profile,gaming_user_picture' });
  expect(api).toHaveBeenCalledWith('/me?fields=picture,name&access_token=access-alex');
  await new Promise<void>((resolve) => proxy.logout(resolve));
  // The cookie name ends in the app id 123 from setUp. An expiry date in the past makes a browser
  // delete the cookie, and the call has to be made by the time the logout callback fires.
  expect(setCookie).toHaveBeenCalledWith('fblo_123=; path=/; expires=Thu, 01 Jan 1970 00:00:01 GMT');
});

// A nickname wins over the other parts. Without one, given and family name are joined with no
// space, and a null part is skipped. Without a name object the login still completes and the full
// name stays undefined.
it.each([
  [{ nickname: 'Al', givenName: 'Alex', familyName: 'Striker' }, 'Al'],
  [{ givenName: 'Alex', familyName: 'Striker' }, 'AlexStriker'],
  [{ givenName: 'Alex', familyName: null }, 'Alex'],
  [undefined, undefined],
])("makes Apple's name %j into %s", async (fullName, expected) => {
  const { signIn, proxy, logIn } = setUp(IOS, APPLE);
  spoil(signIn.apple, 'signin', async () => ({ authorizationCode: 'code', fullName }));
  expect([await logIn(), proxy.getUserInfo()?.fullName]).toEqual([['completed'], expected]);
});

// Each expected list holds the server's platform name, whether payments are available and the
// purchase platform. The local environment turns payments off on iOS, but leaves the purchase
// platform at 1.
it.each([
  { build: BROWSER, expected: ['web', true, undefined] },
  { build: ANDROID, expected: ['android', true, 0] },
  { build: AMAZON, expected: ['amazon', false, undefined] },
  { build: IOS, expected: ['ios', true, 1] },
  { build: IOS, environment: Environment.LOCAL, expected: ['ios', false, 1] },
  { build: BROWSER, instantOn: 'android' as const, expected: ['instantGames', true, undefined] },
  { build: BROWSER, instantOn: 'ios' as const, expected: ['instantGames', false, undefined] },
])('identifies the platform: %j', ({ build, environment = Environment.STAGE1, instantOn, expected }) => {
  // The browser build counts as instantGames once the FBInstant global exists. The operating
  // system then decides about payments: true on android, false on ios.
  if (instantOn) vi.stubGlobal('FBInstant', {});
  const { host } = assembleGame({ settings: { platform: build, environment } });
  host.device = { ...host.device, os: instantOn ?? 'other' };
  const identifier = facade.retrieveProxy(PlatformIdentifier);
  expect([
    identifier.getServerPlatformName(),
    identifier.arePaymentsAvailable(),
    identifier.getPurchasePlatform(),
  ]).toEqual(expected);
});
