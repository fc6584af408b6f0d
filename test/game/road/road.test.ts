/*
 * Follows a player from the launch to the lobby and checks what the game asks of the server on the
 * way, in which order, and what the player sees. The tests launch against a local backend, act
 * through buttons and notifications, and compare the paths of the requests with the two lists
 * below. Reading those paths also empties the log, so a second reading yields only what came
 * since. The later groups cover the loading bar, the check of the minimum version and the failure
 * of single requests.
 */
import { describe, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { MediatorNames } from '#game/constants/MediatorNames';
import { Environment } from '#game/constants/network/Environment';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ApplicationProxy } from '#game/model/application/ApplicationProxy';
import { createLoadInventoryActions } from '#game/model/loading/createLoadInventoryActions';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { URLs } from '#game/platform/URLs';
import type { Backend } from '#server/Backend';
import { playFor, startGameBackend, until } from '#test/support/backend';
import { FakePhone } from '#test/support/FakePhone';
import { assembleGame, type TestGame } from '#test/support/game';
import { enterLobby, isInLobby, launchOnline, press, shown, textAt } from '#test/support/road';
import { isAllowed } from '#test/support/scene';

const POPUP_BUTTON = 'MessagePopup/ButtonContainer/ConfirmButton';
const BAR = 'loadingSceneSetLoadingProgressBar';
const SLIDE = 'loadingSceneSlideBackground';
const HALF_LOADED = 'monitoringApplicationHalfLoaded';

/**
 * Requests that follow a login, in their exact order. They are made again when the lobby is loaded
 * from the lobby, without a new login.
 */
const AFTER_LOGIN = [
  '/game/config',
  '/player',
  '/league/room',
  '/score',
  '/goldenBoot/get',
  '/referral/getReferrerKey',
  '/config',
];
/**
 * These come last, after the nickname is confirmed if there is one to confirm.
 */
const BEFORE_LOBBY = ['/season/info', '/leaderboard/globalTeamRanking', '/getMessages', '/news/getAllMessages'];

/**
 * Splicing from 0 takes everything out of the log while reading it. A call whose result is dropped
 * therefore serves to clear it.
 */
const pathsOf = (backend: Backend) => backend.requests.splice(0).map(({ path }) => path);
const user = () => facade.retrieveProxy(UserProxy);

async function confirmName({ host }: TestGame, name: string): Promise<void> {
  await press('NameEntry/EditBox');
  host.textInput.replaceAll(name);
  host.textInput.pressReturn();
  await press('NicknameGroup/ConfirmButton');
}

describe('the road to the lobby', () => {
  it('takes a guest through the agreement, the login and the nickname into the rooms of a team', async () => {
    const backend = await startGameBackend();
    const game = await launchOnline(backend);
    await press('PrivacyPolicy/PrivacyPolicy');
    expect(game.host.openedUrls).toEqual([URLs.get('PRIVACY')]);
    await press('ButtonGuest');
    await confirmName(game, 'no!way');
    await until(() => shown('InvalidNameLabel'));
    expect(textAt('InvalidNameLabel')).toBe('NAME MUST ONLY CONTAIN ALPHANUMERIC CHARACTERS');
    // The refused name must not stay behind in the model, although the server was asked about it.
    expect(user().getNickname()).not.toBe('no!way');
    await confirmName(game, 'Mila7');
    await until(isInLobby);

    const team = facade.retrieveProxy(TeamProxy).getMyTeam();
    expect([user().getNickname(), team?.getPlayer(user().getUserId())?.name]).toEqual(['Mila7', 'Mila7']);
    // The two '/updateData' requests are the two names tried, first 'no!way' and then 'Mila7'. The
    // refusal therefore comes after a request, and nothing else is fetched again for the second
    // try.
    expect(pathsOf(backend)).toEqual([
      '/json',
      '/login/guest',
      ...AFTER_LOGIN,
      '/updateData',
      '/updateData',
      ...BEFORE_LOBBY,
    ]);
    // An action left in the queue would mean that the road was not walked to its end.
    expect(facade.retrieveProxy(ModelActionsProxy).getAllActions()).toEqual([]);
    expect(textAt('XPBalance/LevelLabel')).toBe('LVL 1');
    // Both numbers must begin with 1 to 9, so an empty balance such as 0/5 fails.
    expect(textAt('EnergyBalance/CountLabel')).toMatch(/^[1-9]\d*\/[1-9]\d*$/);

    await until(() => backend.socketEvents.length === 3);
    expect(backend.socketEvents).toMatchObject([
      { socket: 'game', event: 'joinRoom', payload: { teamId: team?.id } },
      { socket: 'game', event: 'joinQuickMatchRoom' },
      { socket: 'chat', event: 'joinRoom', payload: { roomId: team?.id, nickname: 'Mila7' } },
    ]);
  });

  it('logs in by itself at the second launch, behind the bar', async () => {
    const backend = await startGameBackend();
    const { platform } = await enterLobby(backend);
    const id = user().getUserId();
    pathsOf(backend);
    const { recorder } = await launchOnline(backend, { platform: { storage: platform.storage } });
    await until(isInLobby);
    expect(user().getUserId()).toBe(id);
    expect(recorder.bodiesOf('loadingSceneSetActiveScreen')).toEqual([1]);
    // Compared with a first launch, '/json' and '/updateData' are missing: neither is asked for a
    // second time by a guest who has his name.
    expect(pathsOf(backend)).toEqual(['/login/guest', ...AFTER_LOGIN, ...BEFORE_LOBBY]);
  });

  it("fetches a captain's applications", async () => {
    const backend = await startGameBackend({ seating: 'captain' });
    await enterLobby(backend);
    expect(pathsOf(backend)).toContain('/team/applications');
  });

  it('hands a player without a team to the team selection', async () => {
    const { recorder } = await launchOnline(await startGameBackend({ seating: 'none' }));
    await press('ButtonGuest');
    await press('NicknameGroup/ConfirmButton');
    // The lobby is asked for by name and left out of the expectation, which proves that it is not
    // loaded as well.
    expect(recorder.only('teamNotificationStartTeamSelectionScenario', 'lobbyLoadScene')).toEqual([
      'teamNotificationStartTeamSelectionScenario',
    ]);
  });

  it('fetches the data again for a lobby that is loaded from the lobby', async () => {
    const backend = await startGameBackend();
    await enterLobby(backend);
    // Scene and mediator are remembered by identity, because the new lobby would look the same
    // even if the old objects had been reused.
    const [scene, bar] = [engine.scenes.current, facade.retrieveMediator(MediatorNames.SCORE)];
    pathsOf(backend);
    facade.sendNotification('lobbyLoadScene');
    await until(isInLobby);
    expect(pathsOf(backend)).toEqual([...AFTER_LOGIN, ...BEFORE_LOBBY]);
    expect(engine.scenes.current).not.toBe(scene);
    expect(facade.retrieveMediator(MediatorNames.SCORE)).not.toBe(bar);
    expect(textAt('XPBalance/LevelLabel')).toBe('LVL 1');
  });

  it('keeps the score bar below the notch, and does without a phone that never tells of one', async () => {
    const backend = await startGameBackend();
    const barTop = async (top?: number) => {
      const phone = new FakePhone();
      // Without a top the callback is never called, as on a phone that does not answer. The launch
      // must still reach the lobby then.
      phone.safeArea = { getInsets: (answer) => top !== undefined && answer({ top, bottom: 0 }) };
      await enterLobby(backend, { settings: { platform: BuildTypePlatform.IOS }, platform: { phone } });
      return engine.view.worldToFrame(shown('Score')?.worldPosition ?? { x: 0, y: 0 }).y;
    };
    // Subtracting the position without a notch leaves only the shift, so the test does not depend
    // on where the bar sits: an inset of 40 must move it down by 40.
    expect((await barTop(40)) - (await barTop())).toBeCloseTo(40);
  });
});

describe('the loading bar', () => {
  it('is shared by step counts, fires each trigger once on its way, and ends at 100', async () => {
    const { recorder } = await launchOnline(await startGameBackend());
    await press('ButtonGuest');
    await press('NicknameGroup/ConfirmButton');
    await until(isInLobby);

    const ends = facade
      .retrieveProxy(LoadingProxy)
      .loadingScenarioTrackProgressList.map(({ persentageRange }) => persentageRange[1].toFixed(4));
    // The shares fit 169 equal steps. The first scenario has 139 of them, 139 / 169 = 82.2485 %,
    // and the others add 7, 14 and 9, which gives 146, 160 and 169.
    expect(ends).toEqual(['82.2485', '86.3905', '94.6746', '100.0000']);
    const events = recorder.only(BAR, SLIDE, HALF_LOADED);
    // The index counts bar updates and triggers together. Fifty updates come before the slide;
    // then the slide itself and 34 more updates put the second trigger at 50 + 1 + 34 = 85.
    expect(events.flatMap((name, index) => (name === BAR ? [] : [[name, index]]))).toEqual([
      [SLIDE, 50],
      [HALF_LOADED, 85],
    ]);
    const values = recorder.bodiesOf<number>(BAR);
    // The updates that directly follow the triggers are the 51st and the 85th: 51 / 169 = 30.18 %
    // and 85 / 169 = 50.30 %. A trigger is thus sent before the bar value that passes it.
    expect([values[50].toFixed(2), values[84].toFixed(2), values.at(-1)]).toEqual(['30.18', '50.30', 100]);
    expect(recorder.only('loadingSceneBackgroundSlideCompleted', 'loadingSceneOpenLoginScreen')).toEqual([
      'loadingSceneBackgroundSlideCompleted',
      'loadingSceneOpenLoginScreen',
    ]);
  });

  it('fires the triggers that a jump passes in the order of their registration, and one that is met exactly', () => {
    const { recorder } = assembleGame();
    const loading = facade.retrieveProxy(LoadingProxy);
    // Half of the range from 20 to 60 puts the bar at 20 + 0.5 * 40 = 40. That passes 30, meets 40
    // exactly and falls short of 41 and 90.
    loading.loadingScenarioTrackProgressList = [{ actionName: 'walk', persentageRange: [20, 60] }];
    // The name 'a' is registered twice. The later threshold of 40 replaces 90, but 'a' keeps its
    // first place, which is why it is sent before 'b' although 30 is the lower threshold.
    for (const [threshold, name] of [
      [90, 'a'],
      [30, 'b'],
      [40, 'a'],
      [41, 'c'],
    ] as const)
      loading.registerLoadingTrigger(threshold, name);
    // The same progress is reported twice to show that a trigger which has fired does not fire
    // again.
    for (const _ of [1, 2])
      facade.sendNotification('loadingSceneProgressUpdated', { actionName: 'walk', currentProgress: 50 });
    expect(recorder.only('a', 'b', 'c')).toEqual(['a', 'b']);
  });

  it('counts no payment steps where nothing can be bought, and a step for each picture of a golden skin', () => {
    assembleGame({ settings: { environment: Environment.LOCAL } });
    expect(facade.retrieveProxy(LoadingProxy).createAfterLoginLoadingActions()).toHaveLength(7);
    const items = ['premium_ball', 'premium_glove', 'premium_cards_back', 'boots'];
    // An item without golden pictures to load, such as the boots, adds no step at all.
    expect(items.map((item) => createLoadInventoryActions(item, '3', '').length)).toEqual([18, 2, 2, 0]);
  });
});

describe('the version check', () => {
  // The rows place this client at 1.0.50 or above, but below 1.0.51. Parts are compared as numbers
  // from left to right: as text, '1.0.100' would sort before '1.0.50' and wrongly let the client
  // in. No minimum lets everyone in.
  it.each([
    [undefined, true],
    ['', true],
    ['1.0.50', true],
    ['1.0.49', true],
    ['1.0.5', true],
    ['0.9.99', true],
    ['1.0', true],
    ['1.0.51', false],
    ['1.0.100', false],
    ['1.1.0', false],
    ['2.0.0', false],
  ])('with the minimum %j lets this client in: %s', (minimum, satisfied) => {
    const application = new ApplicationProxy();
    application.setMinRequiredVersion(minimum);
    expect(application.minRequiredVersionSatisfied).toBe(satisfied);
  });

  it.each([
    [BuildTypePlatform.ANDROID, 'https://google.test'],
    [BuildTypePlatform.IOS, 'https://apple.test'],
  ])('stops an old client of platform %i at a message that leads to its store', async (platform, store) => {
    const backend = await startGameBackend({ minRequiredVersion: '1.1.0' });
    const urls = { STORE_GOOGLE: 'https://google.test', STORE_APPLE: 'https://apple.test' };
    const { host } = await launchOnline(backend, { settings: { platform, urls } });
    await press('ButtonGuest');
    await press(POPUP_BUTTON);
    // The message stays open after the first press, so the second opens the store again and the
    // player cannot get past it.
    await press(POPUP_BUTTON);
    await playFor(5000);
    expect(host.openedUrls).toEqual([store, store]);
    expect(textAt('MessagePopup/Message')).toContain('OUTDATED');
    // The check follows directly on the game config. Five seconds later '/player', the next
    // request of the road, has still not been made.
    expect(pathsOf(backend).at(-1)).toBe('/game/config');
    expect(isAllowed()).toBe(false);
  });
});

describe('a failed request', () => {
  it.each(['/login/guest', '/league/room', '/season/info', '/news/getAllMessages'])(
    'to %s ends at the reconnect message, whose reload reaches the lobby',
    async (path) => {
      const backend = await startGameBackend();
      const { platform } = await enterLobby(backend);
      // The first entry has to succeed to leave a stored login. The fault is set only then, so
      // that it meets the second launch.
      backend.faults.fail(path, -1);
      await launchOnline(backend, { platform: { storage: platform.storage } });
      await until(() => shown(POPUP_BUTTON));
      // Three more seconds show that the road really stops: the failed path must still be the last
      // one requested.
      await playFor(3000);
      expect(pathsOf(backend).at(-1)).toBe(path);
      await press(POPUP_BUTTON);
      await until(isInLobby);
      expect(shown('MessagePopup')).toBeUndefined();
    },
  );

  // The road goes on without these answers. The fault does not run out, so the lobby cannot have
  // been reached through a later, successful attempt.
  it.each(['/json', '/config', '/getMessages'])('to %s does not hold the player up', async (path) => {
    const backend = await startGameBackend();
    backend.faults.answerHtml(path, Number.POSITIVE_INFINITY);
    await enterLobby(backend);
    expect(pathsOf(backend)).toContain(path);
    expect(shown('MessagePopup')).toBeUndefined();
  });
});
