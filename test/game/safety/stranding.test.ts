/*
 * Checks the ways out of trouble in which a player could be left with a dead screen: the reconnect
 * message, a resume, windows that are opened twice or lose their scene, a reload, and sockets that
 * give up. Some tests run the game against a real test back-end and wait with `until` and playFor;
 * others assemble it alone in an empty scene and move the clock with play or sleep. The flows are
 * started by notifications and judged by what is shown, which scenarios are still listed and
 * whether input is allowed.
 */
import { describe, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { facade } from '#engine/framework/Facade';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { MediatorNames } from '#game/constants/MediatorNames';
import { RequestType } from '#game/constants/network/RequestType';
import { SocketStatus } from '#game/constants/network/SocketStatus';
import { GoodsType } from '#game/constants/score/GoodsType';
import { CreditsWindowNotifications } from '#game/constants/settings/CreditsWindowNotifications';
import { claimWindow } from '#game/controller/ui/windowSteps';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { call, delay, pause, runScenario, sequence, waitFor, waitForEach } from '#game/model/actions/steps';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { sendRequest } from '#game/model/network/requests';
import { SocketProviderProxy } from '#game/model/network/socket/SocketProviderProxy';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { ScoreMediator } from '#game/view/mediators/score/ScoreMediator';
import { playFor, startGameBackend, until } from '#test/support/backend';
import { advance, centerOf, play, sleep } from '#test/support/engine';
import { FakeSockets } from '#test/support/FakeSockets';
import { assembleGame, type TestGame } from '#test/support/game';
import { enterLobby, isInLobby, launchOnline, press, shown, textAt } from '#test/support/road';
import { enterEmptyScene, isAllowed } from '#test/support/scene';

const PHONE = { settings: { platform: BuildTypePlatform.ANDROID } };
const POPUP_BUTTON = 'MessagePopup/ButtonContainer/ConfirmButton';
const RECONNECT = 'DISCONNECT';

const send = (name: string, body?: unknown) => facade.sendNotification<string>(name, body);
const reload = () => send('applicationReload');
const openCredits = () => send(CreditsWindowNotifications.START_SCENARIO);
const scenarios = () =>
  facade
    .retrieveProxy(ModelActionsProxy)
    .getAllActions()
    .map((action) => action.getActionName());

/**
 * Sends the game to the background for one second and back, by the events of the phone.
 */
function comeBack({ platform }: TestGame): void {
  platform.phone.emit('pause');
  sleep(1000);
  platform.phone.emit('resume');
}

/**
 * A level-up has to be waiting in the proxy before the check is sent. The name given is that of
 * the scenario to be continued once the window is done.
 */
function openLevelUp(waitingScenario?: string): void {
  facade.retrieveProxy(LevelProxy).addLevelUp([{ type: GoodsType.GOLD, value: 50 }]);
  send('levelCheckLevelUp', waitingScenario);
}

/**
 * The tap on the button is the proof: with an overlay above the popup the press would reach
 * nothing. One tap must bring exactly one reload, and that reload must lead back to the lobby.
 */
async function expectToReloadByTap({ recorder }: TestGame): Promise<void> {
  await until(() => textAt('MessagePopup/Title') === RECONNECT);
  await press(POPUP_BUTTON);
  expect(recorder.only('applicationReload')).toHaveLength(1);
  await until(isInLobby);
}

describe('the reconnect message', () => {
  // The overlay is put up first, as an error may well strike while the game is loading.
  it('tells of an uncaught error, and stays under the finger while the error repeats', async () => {
    const game = await enterLobby(await startGameBackend());
    const fail = () => engine.events.emit(EngineEvent.UNCAUGHT_ERROR, new Error('Broken'));
    send('addLoadingOverlay');
    fail();
    advance();
    const point = centerOf(shown(POPUP_BUTTON) ?? engine.scenes.stage);
    engine.input.pointerDown(0, point);
    // The same error comes again between finger down and finger up. If the popup were built anew,
    // the touch would have lost its button and no reload would follow.
    fail();
    engine.input.pointerUp(0, point);
    expect(game.recorder.only('applicationReload')).toHaveLength(1);
    await until(isInLobby);
    // Neither the popup nor the overlay from before the error may survive the reload.
    expect([shown('MessagePopup'), shown('LoadingOverlay')]).toEqual([undefined, undefined]);
  });

  it('takes the place of a popup that lies under the overlay', async () => {
    const backend = await startGameBackend();
    const game = await enterLobby(backend, PHONE);
    send('settingsOpen');
    await until(() => shown('SettingsPopup'));
    // With the player request failing, the return from the background runs into the error while
    // the settings are still open.
    backend.faults.fail('/player', -1);
    comeBack(game);
    await expectToReloadByTap(game);
  });

  it('is not covered by a later overlay', async () => {
    const backend = await startGameBackend();
    const game = await enterLobby(backend, PHONE);
    backend.faults.fail('/score', -1);
    sendRequest(RequestType.GET_SCORE);
    await until(() => shown('MessagePopup'));
    // Comes after the popup, so the order in which the two were added must not decide which one
    // takes the touch.
    send('addLoadingOverlay');
    await expectToReloadByTap(game);
  });
});

describe('a resume leaves no spinner', () => {
  it('over the button of the level-up window', async () => {
    const game = await enterLobby(await startGameBackend(), PHONE);
    openLevelUp();
    // Gives the window time to open, so that the resume meets it waiting for its button.
    await playFor(1500);
    comeBack(game);
    await until(() => game.recorder.names.includes('removeLoadingOverlay'));
    // A missing overlay is not enough; the notification of the button must be let through as well.
    expect([shown('LoadingOverlay'), isAllowed('levelUpWindowOkClicked')]).toEqual([undefined, true]);
  });

  it('once a request that held it is through', async () => {
    const game = await enterLobby(await startGameBackend(), PHONE);
    // The second argument makes the block ask for the overlay, which therefore outlasts the
    // general remove and goes with the block itself.
    send('addBlockInputsRequest', new BlockInputsVO('joinSegment', true));
    comeBack(game);
    await until(() => game.recorder.names.includes('removeLoadingOverlay'));
    expect(shown('LoadingOverlay')).toBeDefined();
    send('removeBlockInputsRequest', 'joinSegment');
    expect(shown('LoadingOverlay')).toBeUndefined();
  });
});

describe('a window', () => {
  // The ages catch the window before any frame has passed, a little later, and after a full
  // second.
  it.each([0, 200, 1000])('that is started again after %i ms stays open, once', async (time) => {
    assembleGame();
    await enterEmptyScene();
    openCredits();
    if (time > 0) await play(time);
    openCredits();
    await play(3000);
    // One scenario in the list shows that the second start neither added another nor ended the
    // first.
    expect([!!shown('CreditsWindow'), scenarios(), isAllowed()]).toEqual([true, ['creditsWindowScenario'], true]);
  });

  // The successor claims the window's name while its predecessor is still running its last step,
  // so that step must no longer count as holding the name.
  it('may start its successor in its last step', () => {
    assembleGame();
    const opened: number[] = [];
    const open = (number: number) =>
      runScenario({
        name: 'trophy',
        steps: [claimWindow('trophy'), call(() => opened.push(number)), pause(), call(() => open(number + 1))],
      });
    open(1);
    // The continue passes the pause of number 1, whose last step opens number 2. That one notes
    // its number and stops at its own pause, hence 1 and 2 and no 3.
    send('continueScenarioByName', 'trophy');
    expect(opened).toEqual([1, 2]);
  });

  it('for a level-up answers a second flow that asks while it is open', async () => {
    const { recorder } = assembleGame();
    await enterEmptyScene();
    openLevelUp('first');
    await play(1000);
    // Asks while the window of the first flow is open. No second window may open, and yet the
    // second flow waits for an answer.
    send('levelCheckLevelUp', 'second');
    await play(1000);
    expect(scenarios()).toEqual(['levelUpScenario']);
    send('levelUpWindowOkClicked');
    await play(4000);
    // A single tap continues both flows, in the order in which they asked, and leaves no scenario
    // behind.
    expect([recorder.bodiesOf('continueScenarioByName').slice(-2), scenarios()]).toEqual([['first', 'second'], []]);
  });

  it.each([0, 200, 1000])('that is %i ms old ends with its scene, and opens again in the next', async (time) => {
    assembleGame();
    await enterEmptyScene();
    openCredits();
    if (time > 0) await play(time);
    // The window goes with its scene. A scenario left listed would keep the window from opening in
    // the next scene, which is why the credits are opened once more at the end.
    send('removeCurrentScene');
    await enterEmptyScene();
    await play(1000);
    expect([shown('CreditsWindow'), scenarios(), isAllowed()]).toEqual([undefined, [], true]);
    openCredits();
    await play(1000);
    expect(shown('CreditsWindow')).toBeDefined();
  });
});

describe('a reload', () => {
  // The same delayed call is nested in three ways: in a plain sequence, in a wait for several, and
  // behind a plugin that never answers.
  it('stops every scenario, down to the timers of its nested steps', async () => {
    assembleGame();
    await enterEmptyScene();
    const late = vi.fn();
    const nested = () => sequence([delay(100), call(late)]);
    runScenario({ steps: [nested(), call(late)] });
    runScenario({ name: 'icons', steps: [waitForEach([nested()]), call(late)] });
    runScenario({ steps: [sequence([waitFor('plugin', () => {}), call(late)])] });
    reload();
    // Longer than the delays of 100 ms and the 500 ms after which a wait for a plugin gives up, so
    // a timer left running would show.
    sleep(1000);
    expect(late).not.toHaveBeenCalled();
  });

  // Two requests of each type are under way when the reload comes; one is then refused, the other
  // loses its connection.
  it.each([
    { type: RequestType.GET_MY_TEAM, path: '/team/myTeam', outlives: false },
    { type: RequestType.GOOGLE_LOGIN, path: '/login/google', outlives: false },
    { type: RequestType.VALIDATE_PAYMENT, path: '/validate', outlives: true },
    { type: RequestType.REPORT_FUNNEL_EVENT, path: '/reportEvent', outlives: true },
  ])('lets a request to $path try on and report: $outlives', ({ type, path, outlives }) => {
    const { http } = assembleGame().platform;
    const [answered, dropped] = [vi.fn(), vi.fn()];
    sendRequest(type).setCallback(answered);
    sendRequest(type).setCallback(dropped);
    const [first, second] = http.calls;
    reload();
    first.refuse(-1);
    // A dropped request is tried again where it may outlive the reload, whereas a refused one gets
    // its answer.
    second.drop();
    sleep(1000);
    const attempts = http.paths.filter((each) => each === path).length;
    // Two requests make two attempts. If they outlive the reload, the dropped one adds a third and
    // the refused one calls back once; otherwise nothing is added and nobody is called.
    expect([answered.mock.calls.length, attempts]).toEqual(outlives ? [1, 3] : [0, 2]);
  });

  // Both the level-up and the held energy live in proxies, which stay registered through a reload
  // and so have to be reset.
  it('takes the level-up with its window, and the energy that was held back', async () => {
    await enterLobby(await startGameBackend());
    const stamina = facade.retrieveProxy(StaminaProxy);
    openLevelUp();
    stamina.setTemporaryDecrement(50);
    await until(() => shown('LevelUpWindow'));
    reload();
    // Checked right after the reload, before any time has passed: of all mediators just the one
    // for popups is left.
    expect(facade.listMediators().map(({ mediatorName }) => mediatorName)).toEqual([MediatorNames.POPUPS_MANAGER]);
    expect([facade.retrieveProxy(LevelProxy).levelUpOccurred, stamina.temporaryDecrement]).toEqual([false, 0]);
  });

  it('gets past a view that cannot be freed, at the second try', async () => {
    await enterLobby(await startGameBackend());
    const score = facade.retrieveMediator(ScoreMediator) ?? expect.unreachable();
    // The spy throws whenever it is called, so the second reload gets through only if it does not
    // run into this view again.
    vi.spyOn(score.viewLogic, 'free').mockImplementation(() => expect.unreachable('Broken'));
    expect(reload).toThrow('Broken');
    reload();
    await until(isInLobby);
  });

  it('takes the place of a second preload on the loading scene', async () => {
    const { recorder } = await launchOnline(await startGameBackend());
    await press('ButtonGuest');
    await until(() => shown('NicknameGroup'));
    // Forgets what the launch has sent, so that the count below covers the second preload alone.
    recorder.clear();
    send('applicationPreload');
    await until(() => recorder.names.includes('serverLoginCompleted'));
    // The preload has turned into one reload, and the login still went through afterwards.
    expect(recorder.only('applicationReload')).toHaveLength(1);
  });
});

describe('a socket that gives up', () => {
  // Enters the lobby on a real test back-end but with fake sockets, which a test can break at
  // will.
  async function enter() {
    const sockets = new FakeSockets();
    return { sockets, game: await enterLobby(await startGameBackend(), { ...PHONE, platform: { sockets } }) };
  }

  // The game socket comes first, the chat socket second.
  function statuses(): SocketStatus[] {
    const { gameSocket, chatSocket } = facade.retrieveProxy(SocketProviderProxy);
    return [gameSocket.status, chatSocket.status];
  }

  it('is told if it is that of the game', async () => {
    const { sockets, game } = await enter();
    sockets.chat.giveUp();
    // A single failure is not yet giving up, and the chat may even give up: neither is told to the
    // player.
    sockets.game.fail();
    expect(shown('MessagePopup')).toBeUndefined();
    sockets.game.giveUp();
    await expectToReloadByTap(game);
  });

  it('is told when the real back-end has gone', async () => {
    const backend = await startGameBackend();
    await enterLobby(backend);
    await backend.stop();
    await until(() => textAt('MessagePopup/Title') === RECONNECT);
  });

  it('in the background is connected again on the return, without a word', async () => {
    const { sockets, game } = await enter();
    game.platform.phone.emit('pause');
    // Both sockets give up between pause and resume, when nobody could read a message.
    sockets.game.giveUp();
    sockets.chat.giveUp();
    game.platform.phone.emit('resume');
    await until(isAllowed);
    await playFor(100);
    // Both are connected again, and no popup has been left for the player to tap away.
    expect([statuses(), shown('MessagePopup')]).toEqual([[SocketStatus.CONNECTED, SocketStatus.CONNECTED], undefined]);
  });

  // The news request is held back, so the loading is still going on when the game socket gives up.
  it('during the loading tries again in the lobby', async () => {
    const backend = await startGameBackend();
    const sockets = new FakeSockets();
    await launchOnline(backend, { platform: { sockets } });
    const answer = backend.faults.answerLate('/news/getAllMessages');
    await press('ButtonGuest');
    await press('NicknameGroup/ConfirmButton');
    // Waits for the chat socket, to be sure that the connecting has begun before the game socket
    // is made to give up.
    await until(() => statuses()[1] === SocketStatus.CONNECTED);
    sockets.game.giveUp();
    // Lets the held request through, and with it the rest of the loading.
    answer();
    await until(isInLobby);
    await playFor(100);
    expect([statuses()[0], shown('MessagePopup')]).toEqual([SocketStatus.CONNECTED, undefined]);
  });
});
