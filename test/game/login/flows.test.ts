/*
 * Runs login, attach, logout and account deletion against a test backend, and judges them by the
 * notification they end with, the state they leave and the requests they sent. `start` assembles a
 * game and `run` sends one notification, waits for the login scenarios to finish and returns the
 * ends it recorded. `game` is replaced at each start, while `backend` keeps its accounts and
 * requests for the whole test. A restart therefore stands for the same device, and a plain `start`
 * for another one that meets the same server.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { RequestType } from '#game/constants/network/RequestType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { StartupCommand } from '#game/controller/StartupCommand';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import type { LobbyNavigationBarVO } from '#game/model/lobby/vo/LobbyNavigationBarVO';
import { sendRequest } from '#game/model/network/requests';
import type { LoginBody } from '#game/model/network/wire/requests';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { SocialSharingProxy } from '#game/model/sharing/SocialSharingProxy';
import { SocialConfigProxy } from '#game/model/social/SocialConfigProxy';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { EnvironmentConfig } from '#game/platform/EnvironmentConfig';
import { MemoryStore } from '#game/platform/MemoryStore';
import type { Platform } from '#game/platform/Platform';
import type { Backend } from '#server/Backend';
import { online, playFor, startGameBackend, until } from '#test/support/backend';
import { ALEX } from '#test/support/FakeSignIn';
import { assembleGame, type TestGame } from '#test/support/game';

const { BROWSER, ANDROID, IOS } = BuildTypePlatform;
const {
  FB_STANDALONE: FACEBOOK,
  GOOGLE_STANDALONE: GOOGLE,
  APPLE_STANDALONE: APPLE,
  GUEST,
  STAGE_GUEST,
} = SocialPlatformType;

/** Where the flows hand over to the scenes. These tests only watch for them. */
const COMPLETED = 'serverLoginCompleted';
const LOGIN_SCREEN = 'loadingSceneOpenLoginScreen';
const RELOAD = 'applicationReload';
const POPUP = 'loadMessagePopup';
const ENDS = [COMPLETED, LOGIN_SCREEN, RELOAD, POPUP];

let backend: Backend;
let game: TestGame;

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  backend = await startGameBackend();
});

function start(build = BROWSER, platform: Partial<Platform> = {}): void {
  game = assembleGame(online(backend, { settings: { platform: build, debug: true }, platform }));
  new StartupCommand().initMonitoring();
  // The ends are still sent and recorded, but no command acts on them, so a reload or popup stops
  // at its notification and the test decides what follows.
  for (const name of ENDS) facade.removeCommand(name);
}

/**
 * This plays the reload by hand: a new game on the same build, with the storage and sign-in of the
 * old one. Both are read from `game` before `start` replaces it.
 */
const restart = () =>
  start(EnvironmentConfig.platform, { storage: game.platform.storage, signIn: game.platform.signIn });

/** Gives the ends that the notification leads to. */
async function run(notification: string, body?: unknown): Promise<string[]> {
  const actions = facade.retrieveProxy(ModelActionsProxy);
  // The result, and a later call of `funnel`, cover this run alone. `logins` reads the backend
  // instead and goes on counting across runs and restarts.
  game.recorder.clear();
  facade.sendNotification(notification, body);
  // Which of the two scenarios runs depends on the notification, so the wait covers both. If
  // neither was started, it is over at once.
  await until(() => !actions.hasAction('loginScenario') && !actions.hasAction('socialLoginScenario'));
  // Playing on for a moment catches an end that is sent just after the scenario is gone, and a
  // surplus second one.
  await playFor(50);
  return game.recorder.only(...ENDS);
}

const logIn = (type: SocialPlatformType) => run('socialPlatformSelected', type);
const attach = (type: SocialPlatformType) => run('socialLoginTo', type);
const stored = (key: string) => game.platform.storage.getItem(key);
const user = () => facade.retrieveProxy(UserProxy);
const logins = () => backend.requests.filter(({ path }) => path.startsWith('/login/'));
const lastLogin = () => logins().at(-1);
const funnel = () => game.recorder.bodiesOf('monitoringReportFunnelEvent');

/** What a flow has left behind. */
const state = () => ({
  main: facade.findProxy(SocialNetworkProxy)?.getNetworkType(),
  temporary: facade.hasProxy('temporarySocialNetworkProxy'),
  stored: stored('lastLoginPlatform'),
  blocked: !facade.retrieveProxy(UserInputProxy).isNotificationAllowed('anyTap'),
});
/**
 * Describes a flow that has let go of its temporary platform and its input block. The stored
 * platform follows `main` unless given: `settled(GUEST)` expects GUEST in storage,
 * `settled(undefined)` expects null, and `settled(undefined, FACEBOOK)` expects a platform that is
 * remembered but not in use.
 */
const settled = (main: SocialPlatformType | undefined, stored: string | null = main ?? null) => ({
  main,
  temporary: false,
  stored,
  blocked: false,
});

describe('login', () => {
  it('makes a guest at the first start and finds the same one at the next', async () => {
    start(BROWSER, { storage: new MemoryStore({ referrerKey: 'friend' }) });
    expect(await logIn(GUEST)).toEqual([COMPLETED]);
    const token = stored('guestAuthToken');
    const id = user().getUserId();
    expect(token).toMatch(/^[0-9a-f]{64}$/);
    // For a guest, one token serves as both `authToken` and `guestKey`. Both logins are compared
    // with this same body, so a token or install id made anew at the second start would fail.
    const body = {
      platform: 'web',
      authToken: token,
      guestKey: token,
      guid: stored('userGUID'),
      region: null,
      isTokenCustom: false,
    };
    expect(lastLogin()?.body).toEqual({ ...body, loginNeverPerformed: true, referrerKey: 'friend' });
    // The referrer key is removed once it has been sent, so it cannot be credited twice.
    expect([state(), stored('referrerKey')]).toEqual([settled(GUEST), null]);

    restart();
    // A key that turns up after the first login must not be sent, hence the null below although
    // storage holds one.
    game.platform.storage.setItem('referrerKey', 'too late');
    await run('applicationStartLoginScenario', false);
    expect(lastLogin()?.body).toEqual({ ...body, loginNeverPerformed: false, referrerKey: null });
    expect(user().getUserId()).toBe(id);

    sendRequest(RequestType.GET_REFERRAL_KEY);
    await until(() => facade.retrieveProxy(SocialSharingProxy).referralKey);
    expect(backend.requests.at(-1)?.query).toEqual({ userId: id, sessionId: user().getSessionId(), version: '1.0.50' });
  });

  const profile = { name: 'Alex Striker', avatar: ALEX.picture };
  // `custom` tells whether the next login sends the stored custom token in place of the platform's
  // own. Apple gives a name without a space and no avatar, and nothing at all the second time, so
  // its `later` is empty.
  it.each([
    { build: ANDROID, type: FACEBOOK, path: '/login/fbStandalone', first: profile, later: profile, custom: false },
    { build: BROWSER, type: GOOGLE, path: '/login/google', first: profile, later: profile, custom: true },
    { build: IOS, type: APPLE, path: '/login/apple', first: { name: 'AlexStriker' }, later: {}, custom: true },
  ])('logs in with $type, and again without a dialog', async ({ build, type, path, first, later, custom }) => {
    // A missing name or avatar becomes undefined here, which `toEqual` treats like an absent key.
    // That lets Apple's empty `later` match.
    const sent = () => {
      const { authToken, isTokenCustom, name, avatar } = logins().slice(-1)[0].body as LoginBody;
      return { path: lastLogin()?.path, authToken, isTokenCustom, name, avatar };
    };
    const authToken = expect.stringMatching(/^test-\w+-alex$/);
    start(build);
    await logIn(type);
    expect(sent()).toEqual({ path, authToken, isTokenCustom: false, ...first });
    const id = user().getUserId();

    restart();
    // A leftover custom token is planted for the platform that does not use one, and the login
    // must still send the platform's token.
    if (!custom) game.platform.storage.setItem('customLoginToken', 'of another platform');
    expect(await run('applicationStartLoginScenario', false)).toEqual([COMPLETED]);
    expect(sent()).toEqual({
      path,
      authToken: custom ? stored('customLoginToken') : authToken,
      isTokenCustom: custom,
      ...later,
    });
    // The restart keeps the sign-in object, so its count covers both logins: one dialog means that
    // the second went through silently.
    expect([user().getUserId(), game.platform.signIn.dialogs.length]).toEqual([id, 1]);
  });

  it('gives up a custom token that the server no longer knows, and gets back in through the platform', async () => {
    start();
    await logIn(GOOGLE);
    const id = user().getUserId();
    // The server forgets the token while the device still holds it, so the next automatic login
    // sends one that is refused.
    backend.world.accounts.all()[0].account.customTokens = [];
    restart();
    expect(await run('applicationStartLoginScenario', false)).toEqual([POPUP]);
    // The refused start ends in a popup but must also drop the stored token. Otherwise this second
    // start would send it again and fail the same way.
    restart();
    expect([await run('applicationStartLoginScenario', false), user().getUserId()]).toEqual([[COMPLETED], id]);
  });

  it("sends no earlier player's custom token after a tap on a login button", async () => {
    start();
    await logIn(GOOGLE);
    // The storage stays but the sign-in is new, as when somebody else picks up the device. The
    // custom token is then still there when the button is tapped, unlike at an automatic start,
    // where it would be used.
    start(BROWSER, { storage: game.platform.storage });
    expect(stored('customLoginToken')).not.toBeNull();
    await logIn(GOOGLE);
    expect(lastLogin()?.body).toMatchObject({ isTokenCustom: false });
  });

  it('adopts the install id that the account was made with', async () => {
    start();
    await logIn(GOOGLE);
    const first = stored('userGUID');
    // No storage is handed over, so this game begins without the first install id. It can only get
    // it back from the server, with the account.
    start();
    await logIn(GOOGLE);
    expect(stored('userGUID')).toBe(first);
  });

  it('takes one of two quick taps', async () => {
    start();
    // The guest login is sent without waiting, so the Google tap arrives while it is under way.
    // The first tap wins: one request, and GUEST in use.
    facade.sendNotification('socialPlatformSelected', GUEST);
    await logIn(GOOGLE);
    expect([logins().length, state()]).toEqual([1, settled(GUEST)]);
  });

  it('reports the second login, and the second, seventh and twenty-eighth day', async () => {
    start();
    const reported: Record<number, unknown[]> = {};
    // Each round logs in and then moves the first launch back by a day, so round 1 is the second
    // day, round 6 the seventh and round 27 the twenty-eighth. Round 28 checks that nothing more
    // is reported afterwards.
    for (let day = 0; day <= 28; day++) {
      await logIn(GUEST);
      const conversions = funnel().filter((event) => String(event).startsWith('conversion'));
      if (conversions.length > 0) reported[day] = conversions;
      const firstLaunch = new Date(Number(stored('firstLaunchTs')));
      // `setDate` steps by calendar day and returns the new timestamp, so a clock change in
      // between does not shift the count as subtracting 24 hours could.
      game.platform.storage.setItem('firstLaunchTs', String(firstLaunch.setDate(firstLaunch.getDate() - 1)));
    }
    expect(reported).toEqual({
      1: ['conversion2ndLogin', 'conversion2ndDay'],
      6: ['conversion7thDay'],
      27: ['conversion28thDay'],
    });
  });

  it('returns to the login screen after a cancelled sign-in, and keeps the platform', async () => {
    start();
    game.platform.signIn.choice = 'cancel';
    // The platform is stored before the dialog is answered, so a cancel leaves it remembered
    // although none is in use and no request went out.
    expect([await logIn(FACEBOOK), state(), logins()]).toEqual([[LOGIN_SCREEN], settled(undefined, FACEBOOK), []]);
  });

  it('ends without a platform or a request when the build lacks the stored one', async () => {
    start(ANDROID);
    // The flow ends with `COMPLETED` here without any login: no request was sent and no platform
    // is in use.
    expect([await logIn(APPLE), state(), logins()]).toEqual([[COMPLETED], settled(undefined, APPLE), []]);
  });

  it('forgets the platform when guests are refused', async () => {
    start();
    backend.options.guestsAllowed = false;
    // Unlike a cancelled dialog, a refusal by the server also clears the stored platform, so the
    // next start does not repeat it.
    expect([await logIn(GUEST), state()]).toEqual([[COMPLETED], settled(undefined)]);
  });

  it("does not go on with the last player's session when the login of the next one fails", async () => {
    start();
    await logIn(GUEST);
    await run('socialLogout');
    // The server answers with a page of HTML instead of login data. If the guest's session were
    // still in the model, the flow could take it for the new one and complete.
    backend.faults.answerHtml('/login/google');
    expect([await logIn(GOOGLE), state()]).toEqual([[POPUP], settled(GOOGLE)]);
  });
});

describe('attach', () => {
  const credentials = () => user().credentials.map(({ credentialType }) => credentialType);

  // This runs after the outer setup, so each attach test begins as a logged-in guest, with one
  // login request already counted.
  beforeEach(async () => {
    start();
    await logIn(GUEST);
  });

  it('keeps the guest in the lobby, and shows the reward when everything has arrived', async () => {
    const id = user().getUserId();
    const score = facade.retrieveProxy(ScoreProxy);
    const stamina = facade.retrieveProxy(StaminaProxy);
    const energy = () => score.getGoodsBalance(GoodsType.STAMINA);
    facade
      .retrieveProxy(SocialConfigProxy)
      .setConfig({ socialPlatformConnectionReward: { type: GoodsType.STAMINA, value: 50 } });
    sendRequest(RequestType.GET_SCORE);
    // The wait ends at the first balance above 0, so `before` is a real amount and not the empty
    // score of a new game.
    await until(energy);
    const before = energy();

    // Holding this answer back stops the flow between the arrival of the reward and its end, so
    // that the state in between can be checked.
    const release = backend.faults.answerLate('/referral/getReferrerKey');
    facade.sendNotification('socialLoginTo', GOOGLE);
    await until(() => energy() > before);
    // The balance already includes the reward, but `temporaryDecrement` hides it: with 100 before,
    // the balance is 150 and the decrement 50, which leaves 100. Input stays blocked meanwhile.
    expect([energy() - stamina.temporaryDecrement, state().blocked]).toEqual([before, true]);
    release();
    await until(() => !state().blocked);

    expect(game.recorder.bodiesOf('scoreUpdateCounter').slice(-2)).toEqual([
      { type: GoodsType.STAMINA, value: before + 50 },
      { type: GoodsType.GOLD, value: score.getGoodsBalance(GoodsType.GOLD) },
    ]);
    // The waiting scenario must be continued last, after the counters show the full reward, or it
    // would go on with old amounts.
    expect(game.recorder.sent.at(-1)).toMatchObject({
      name: 'continueScenarioByName',
      body: 'loginInvitationWindowScenario',
    });
    expect([user().getUserId(), credentials(), state()]).toEqual([id, [GUEST, GOOGLE], settled(GOOGLE)]);
    // Attaching is not counted as another login, and the decrement is back at 0, or the reward
    // would stay hidden.
    expect([stored('loginsPerformed'), stamina.temporaryDecrement]).toEqual(['1', 0]);
    expect(funnel()).toContain('loginInvitationAccountAttached');
    const [bar] = game.recorder.bodiesOf<LobbyNavigationBarVO>('lobbySceneSetNavigationBarData');
    expect(bar.avatar.url).toBe(ALEX.picture);
  });

  it('switches to the account that the platform already has', async () => {
    const { storage } = game.platform;
    // A game with its own storage creates the account that owns the Facebook identity. The guest's
    // storage, kept above, is then used to return to the first device.
    start();
    await logIn(FACEBOOK);
    const owner = user().getUserId();
    start(BROWSER, { storage });
    await logIn(GUEST);

    // Switching accounts ends in a reload rather than a completion, and the owner's id is checked
    // only after the restart has logged in with the stored platform.
    expect([await attach(FACEBOOK), state()]).toEqual([[RELOAD], settled(FACEBOOK)]);
    expect(funnel()).toContain('loginInvitationAccountSwitched');
    restart();
    await run('applicationStartLoginScenario', false);
    expect(user().getUserId()).toBe(owner);
  });

  it('does nothing for the platform in use', async () => {
    // The sole notification is the one sent by `run` itself, and the one login is the guest's from
    // the setup.
    expect([await attach(GUEST), game.recorder.names, logins().length]).toEqual([[], ['socialLoginTo'], 1]);
  });

  it.each([
    {
      mishap: 'a cancelled dialog',
      type: GOOGLE,
      ends: [LOGIN_SCREEN],
      order: () => Object.assign(game.platform.signIn, { choice: 'cancel' }),
    },
    { mishap: 'a refusal', type: GOOGLE, ends: [POPUP], order: () => backend.faults.fail('/login/google', -1) },
    { mishap: 'a lost connection', type: GOOGLE, ends: [POPUP], order: () => backend.faults.drop('/login/google', 5) },
    {
      mishap: 'a refused debug guest',
      type: STAGE_GUEST,
      ends: [],
      order: () => backend.faults.fail('/login/stageGuest', -11),
    },
  ])('leaves the guest as it was after $mishap', async ({ type, ends, order }) => {
    // The mishap is arranged after the guest has logged in, so it strikes the attach alone.
    order();
    expect([await attach(type), state(), credentials()]).toEqual([ends, settled(GUEST), [GUEST]]);
    // A failed attach must leave no Google sign-in behind, or a later silent login would succeed
    // with a platform that the guest never got.
    await expect(game.platform.signIn.google.trySilentLogin({ webClientId: '' })).rejects.toBeDefined();
  });
});

describe('logout', () => {
  it('lets a guest come back to the same account', async () => {
    start();
    await logIn(GUEST);
    const id = user().getUserId();
    expect([await run('socialLogout'), state()]).toEqual([[RELOAD], settled(undefined)]);
    // The logout clears the stored platform but must keep the guest's token, since that is what
    // leads back to the same account.
    await logIn(GUEST);
    expect(user().getUserId()).toBe(id);
  });

  it('waits for the sign-out before it forgets anything, but not for ever', async () => {
    start(ANDROID);
    await logIn(GOOGLE);
    // This sign-out never settles, so the flow can only end by its own time limit.
    game.platform.signIn.google.logout = () => new Promise(() => {});
    facade.sendNotification('socialLogout');
    await playFor(1000);
    // After one second nothing may be forgotten yet: both the platform and the custom token are
    // still in storage.
    expect([state(), stored('customLoginToken')]).toEqual([settled(GOOGLE), expect.any(String)]);
    await until(() => game.recorder.names.includes(RELOAD), 5000);
    expect([state(), stored('customLoginToken')]).toEqual([settled(undefined), null]);
  });
});

it("starts a new account after a deletion, without the deleted one's custom token", async () => {
  start();
  await logIn(GOOGLE);
  const deleted = user().getUserId();
  facade.sendNotification('userDeleteAccount');
  // `run` would not do here, because it waits for the login scenarios and not for the deletion.
  await until(() => game.recorder.names.includes(RELOAD));
  expect(await logIn(GOOGLE)).toEqual([COMPLETED]);
  // The same Google identity logs in again, so a different id means that the server made a new
  // account.
  expect(user().getUserId()).not.toBe(deleted);
});
