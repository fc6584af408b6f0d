/*
 * Drives the message popup, the settings popup, the popup queue and the credits window through
 * notifications and taps. Each test starts in an empty scene with a cleared recorder; it opens
 * something, presses buttons by path, and then checks what is on screen, what was sent and whether
 * input is blocked. A popup is found under the canvas as the first child of ActivePopup, so the
 * helpers follow whichever one is currently shown. The order of notifications matters as much as
 * their presence.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { AudioProxy } from '#game/model/audio/AudioProxy';
import { MessagePopupVO } from '#game/model/popups/MessagePopupVO';
import { UserProxy } from '#game/model/user/UserProxy';
import { URLs } from '#game/platform/URLs';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { advance, play, tap } from '#test/support/engine';
import { assembleGame, type GameOptions, send, type TestGame } from '#test/support/game';
import { enterEmptyScene, isAllowed } from '#test/support/scene';

const CONFIRM = 'ButtonContainer/ConfirmButton';
const SECONDARY = 'ButtonContainer/SecondaryButton';

/**
 * Looked up afresh at each call, since closing one popup may bring up the next. It is undefined
 * when none is open.
 */
const popup = () => engine.scenes.current?.find('Canvas/PopupRootPrefab/ActivePopup')?.children[0];
const credits = () => engine.scenes.current?.find('Canvas/UIWindowContainer/CreditsWindow');
const textOf = (path: string) => popup()?.requireComponent(Label, path).string;
const runningScenarios = () => facade.retrieveProxy(ModelActionsProxy).getAllActions().length;

/**
 * The default view is evaluated per call, so successive presses reach the popup shown at that
 * moment. A popup outside the canvas has to be passed in.
 */
function press(path: string, view = popup()): void {
  if (!view) throw new Error(`Nothing on screen holds "${path}"`);
  advance();
  tap(view.require(path));
}

function showMessage(fields: Partial<MessagePopupVO>): void {
  send('loadMessagePopup', new MessagePopupVO(fields));
}

async function open(notification: string): Promise<void> {
  send(notification);
  // The windows opened this way need assets that load asynchronously; without this wait the
  // lookups could come too early.
  await engine.assets.idle();
}

let game: TestGame;

async function start(options?: GameOptions): Promise<void> {
  game = assembleGame(options);
  await enterEmptyScene();
  // Drops what assembling the game and entering the scene have sent, so the tests count only their
  // own notifications.
  game.recorder.clear();
}

beforeEach(() => start());

describe('the message popup', () => {
  // The two bodies differ so that an answer carrying the wrong one is noticed.
  const full = {
    okNotification: 'ok',
    okNotificationBody: 1,
    hasSecondButton: true,
    secondaryNotification: 'second',
    seconadryNotificationBody: 2,
    hasCloseButton: true,
    closeButtonNotification: 'closed',
  };

  // Each row gives the button, the popup's fields and the answers expected. With an array of
  // notifications each name is sent in turn and the body 1 is not passed on. A popup without a
  // notification only closes.
  it.each<[string, Partial<MessagePopupVO>, unknown[][]]>([
    [CONFIRM, {}, []],
    [CONFIRM, full, [['ok', 1]]],
    [
      CONFIRM,
      { ...full, okNotification: ['ok', 'closed'] },
      [
        ['ok', undefined],
        ['closed', undefined],
      ],
    ],
    [SECONDARY, full, [['second', 2]]],
    ['CloseButton', full, [['closed', undefined]]],
  ])('%s closes once, then notifies, then unblocks (%#)', (button, fields, answers) => {
    showMessage(fields);
    // While the popup is up, general input is blocked, but its own answers get through. With no
    // fields given, 'ok' is blocked as well.
    expect([isAllowed(), isAllowed('ok'), isAllowed('second')]).toEqual([
      false,
      answers.length > 0,
      answers.length > 0,
    ]);
    game.recorder.clear();
    press(button);
    // Keeps only the answers, the closing and the unblocking, whose order is compared exactly:
    // unblocking before the answers would let other input in too soon.
    const heard = game.recorder.sent.filter(({ name }) => /^(ok|second|close|removeBlock)/.test(name));
    expect(heard.map(({ name, body }) => [name, body])).toEqual([
      ['closePopupByName', 'messagePopup'],
      ...answers,
      ['removeBlockInputsRequest', expect.objectContaining({ name: 'message' })],
    ]);
    expect([popup(), isAllowed()]).toEqual([undefined, true]);
  });

  it('shows its texts and only the buttons asked for, and stays if persistent', () => {
    showMessage({ title: 'INFO', text: '<b>Rovers</b>', okNotification: 'ok', persistent: true });
    // A persistent popup survives its own button, so two presses give two answers and the texts
    // can still be read afterwards.
    press(CONFIRM);
    press(CONFIRM);
    expect(['Title', 'Message', `${CONFIRM}/Label`].map(textOf)).toEqual(['INFO', '<b>Rovers</b>', 'OK']);
    expect([SECONDARY, 'CloseButton'].map((path) => popup()?.require(path).active)).toEqual([false, false]);
    expect(game.recorder.only('ok')).toHaveLength(2);
  });

  it('can be answered over a loading overlay when it is not added to the canvas', () => {
    send('addLoadingOverlay');
    showMessage({ okNotification: 'ok', addToCanvas: false });
    // With addToCanvas false the popup hangs from the root of the scene, where popup() does not
    // look, so the view is found by hand.
    press(CONFIRM, engine.scenes.current?.find('PopupRootPrefab/ActivePopup/MessagePopup'));
    expect(game.recorder.only('ok')).toHaveLength(1);
  });

  it.each([
    [true, 'second'],
    [false, 'first'],
  ])('with debug %s, the space key leaves the %s of two on screen', async (debug, title) => {
    await start({ settings: { debug } });
    showMessage({ title: 'first' });
    showMessage({ title: 'second' });
    // In debug mode the key closes the first message and the queue brings up the second; otherwise
    // it does nothing.
    engine.events.emit(EngineEvent.KEY_DOWN, 'Space');
    expect(textOf('Title')).toBe(title);
  });
});

describe('the popup queue', () => {
  it('shows one at a time, and forgets a waiting one that is closed by name', async () => {
    showMessage({ title: 'first' });
    await open('settingsOpen');
    showMessage({ title: 'second' });
    // The settings popup is still waiting and not on screen. Closing it by name must take it out
    // of the queue, so the press below leads straight to 'second'.
    send('closePopupByName', 'settingsPopupMediator');
    expect(textOf('Title')).toBe('first');
    press(CONFIRM);
    expect(textOf('Title')).toBe('second');
    press(CONFIRM);
    expect(popup()).toBeUndefined();
  });

  it('leaves the popup on screen its taps while a message waits', async () => {
    await open('settingsOpen');
    showMessage({ okNotification: 'ok' });
    // A waiting message must not block input yet. Its block, with 'ok' let through, begins when
    // the settings popup has gone and the message is shown.
    expect(isAllowed()).toBe(true);
    send('closePopupByName', 'settingsPopupMediator');
    expect([isAllowed(), isAllowed('ok')]).toEqual([false, true]);
  });

  it('is emptied by a scene change, which leaves no block behind and sends no answer', async () => {
    await open('settingsOpen');
    showMessage({ okNotification: 'ok' });
    showMessage({ okNotification: 'ok' });
    await enterEmptyScene();
    // One popup on screen and two waiting make three closings. No 'ok' may be among them, since
    // nobody pressed a button.
    expect(game.recorder.only('closePopupByName', 'ok')).toEqual(Array(3).fill('closePopupByName'));
    expect([popup(), isAllowed(), facade.hasMediator('messagePopup')]).toEqual([undefined, true, false]);
  });
});

describe('the settings popup', () => {
  // The names to look for in the recorder; other traffic is left out of the comparisons.
  const answers = ['closePopupByName', 'socialLogout', 'creditsWindowNotificationsStartScenario', 'userDeleteAccount'];

  beforeEach(async () => {
    // What these two set off is not the popup's business.
    for (const name of ['socialLogout', 'userDeleteAccount']) facade.removeCommand(name);
    // A fixed id lets the label and the copied text be compared exactly.
    vi.spyOn(facade.retrieveProxy(UserProxy), 'getUserId').mockReturnValue('u-42');
    await open('settingsOpen');
  });

  it('shows the version and the user id, copies that, and opens the community page', () => {
    press('UserIdGroup');
    press('FacebookButton');
    expect(['VersionLabel', 'UserIdGroup/Label'].map(textOf)).toEqual(['VERSION 1.0.50', 'USER ID:\nu-42']);
    expect([game.platform.phone.copied, game.host.openedUrls]).toEqual([['u-42'], [URLs.get('FACEBOOK_GAME_GROUP')]]);
  });

  it('switches the sounds, ignores a tap while the switch moves, and opens again as it was left', async () => {
    const audio = facade.retrieveProxy(AudioProxy);
    const knob = () => popup()?.require('Sounds/Toggle/ToggleCircle').x;
    // The knob stands at 56 with sound on and at -56 when muted.
    expect(knob()).toBe(56);
    press('Sounds/Toggle');
    // Comes while the knob is still moving. If it counted, the sound would be on again and the
    // reopened popup would show 56.
    press('Sounds/Toggle');
    press('CloseButton');
    await open('settingsOpen');
    expect([audio.isEffectMuted, knob()]).toEqual([true, -56]);
    press('Sounds/Toggle');
    // Lets the move finish, so that the next tap is accepted.
    advance(200);
    expect([audio.isEffectMuted, knob()]).toEqual([false, 56]);
    press('Sounds/Toggle');
    expect(audio.isEffectMuted).toBe(true);
  });

  // Each row lists the buttons to press in turn and what follows the closing of the settings
  // popup. Deleting an account opens a message, whose own closing is the extra closePopupByName;
  // only its confirm button then sends userDeleteAccount.
  it.each([
    [['BigCloseButton'], []],
    [['LogoutButton'], ['socialLogout']],
    [['CreditsButton'], ['creditsWindowNotificationsStartScenario']],
    [
      ['DeleteAccount/Button', CONFIRM],
      ['closePopupByName', 'userDeleteAccount'],
    ],
    [['DeleteAccount/Button', SECONDARY], ['closePopupByName']],
  ])('closes on %j and then sends %j', async (buttons, expected) => {
    for (const button of buttons) press(button);
    await engine.assets.idle();
    expect([popup(), ...game.recorder.only(...answers)]).toEqual([undefined, 'closePopupByName', ...expected]);
  });

  it('asks in red before it deletes an account', () => {
    press('DeleteAccount/Button');
    // The confirm button holds several sprites, and index 1 is the red one.
    expect(popup()?.requireComponent(MultiSpriteComponent, CONFIRM).selectedSprite).toBe(1);
  });
});

describe('the credits window', () => {
  it.each(['CloseButton', 'CloseButtonBig'])(
    'appears, opens its links, and leaves nothing behind after %s',
    async (button) => {
      await open('creditsWindowNotificationsStartScenario');
      // The appear clip blocks input until some point between 450 and 550 ms; both sides are
      // tested so that neither a block that ends early nor one that stays goes unnoticed.
      await play(450);
      expect(isAllowed()).toBe(false);
      await play(100);
      expect(isAllowed()).toBe(true);
      for (const link of ['Layout/BarlowCondensed-SemiBold', 'Layout/FontLicense', 'Licenses']) {
        press(`Content/${link}`, credits());
      }
      expect(game.host.openedUrls).toEqual([URLs.get('BARLOW_FONT'), URLs.get('FONT_LICENSE'), 'licenses.txt']);
      press(`Content/${button}`, credits());
      // The window must stay while its disappear clip runs: it is still there after 380 ms and
      // gone 60 ms later.
      await play(380);
      expect(credits()).toBeDefined();
      await play(60);
      // Beyond the window itself, the scenario must have ended and the prefab must have given back
      // its reference, or each opening would keep more in memory.
      expect([credits(), runningScenarios(), engine.assets.get(AssetsNames.CREDITS_WINDOW)?.refCount]).toEqual([
        undefined,
        0,
        0,
      ]);
    },
  );

  it('continues its scenario once for an appear clip that was started twice', async () => {
    await open('creditsWindowNotificationsStartScenario');
    await play(300);
    // Restarts the clip in the middle of its run. Both runs could report their end, but the
    // scenario may continue only once, or it would skip a step.
    send('uiPlayWindowAppear', 'creditsWindowMediator');
    // Addressed to another window, so the credits must stay active.
    send('uiPlayWindowDisappear', 'anotherWindow');
    await play(2000);
    expect([game.recorder.only('continueScenarioByName').length, credits()?.active]).toEqual([1, true]);
  });
});

it.each(['loadMessagePopup', 'settingsOpen', 'creditsWindowNotificationsStartScenario'])(
  '%s without its prefab shows nothing and blocks nothing',
  async (notification) => {
    // Taken before the spy is set. Read afterwards it would be the mock itself, and the call for
    // the loading overlay would recurse without end.
    const getPrefab = BundleAssetsLoader.getPrefab;
    const lookUp = vi.spyOn(BundleAssetsLoader, 'getPrefab');
    // The overlay's prefab stays available, so the test can see that an overlay shown during
    // loading is also removed when the load fails.
    lookUp.mockImplementation((path) => (path === AssetsNames.LOADING_OVERLAY ? getPrefab(path) : undefined));
    send(notification, new MessagePopupVO());
    await engine.assets.idle();
    lookUp.mockRestore();
    expect([popup(), credits(), engine.scenes.current?.find('LoadingOverlay')]).toEqual([
      undefined,
      undefined,
      undefined,
    ]);
    // A block or a scenario left behind here would lock the player out with nothing on screen to
    // close.
    expect([isAllowed(), runningScenarios()]).toEqual([true, 0]);
  },
);
