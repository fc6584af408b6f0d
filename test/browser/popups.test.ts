/*
 * Opens popups, a window and the loading overlay above the login screen, and checks that they fit
 * the screen, close again and keep taps from what lies beneath. This runs for each pairing of a
 * screen size with touch or mouse. Most of them are opened by notifications sent straight to the
 * game, so no lobby is needed. A last test lets the lobby's code fail to load and recovers through
 * the offered reload.
 */
import { describe, expect, it } from 'vitest';
import type { Size } from '#engine/math/geometry';
import { ProxyNames } from '#game/constants/ProxyNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { SettingsNotifications } from '#game/constants/settings/SettingsNotifications';
import type { UserInputProxy } from '#game/model/ui/UserInputProxy';
import type { GamePage } from './harness/GamePage';
import { openGame } from './harness/open';

const SCREENS: Record<string, Size> = {
  'narrow phone': { width: 270, height: 600 },
  '9:16 screen': { width: 270, height: 480 },
  tablet: { width: 390, height: 520 },
};

/** A button of the login screen, over which everything is opened here. */
const BENEATH = 'ButtonGuest';

async function expectOnScreen(game: GamePage, ...paths: string[]): Promise<void> {
  for (const path of paths) {
    const node = await game.node(path);
    const margin = await node.evaluate(({ worldBox: { x, y, width, height } }) => {
      const screen = window.engine.view.visibleSize;
      // The smallest of the four distances to the edges, negative as soon as one side sticks out.
      // On a screen 270 wide, a box at x = 10 with a width of 265 leaves 270 - 10 - 265 = -5.
      return Math.min(x, y, screen.width - x - width, screen.height - y - height);
    });
    expect(margin, `the room around ${path}`).toBeGreaterThanOrEqual(0);
  }
}

/** A window's scenario, like the lobby's, blocks all taps until its work is done. */
const inputAllowed = (game: GamePage) =>
  game.page.waitForFunction(
    (name) => window.facade.retrieveProxy<UserInputProxy>(name).isNotificationAllowed('anyTap'),
    ProxyNames.USER_INPUT,
  );

describe.each(Object.entries(SCREENS))('on a %s', (_name, size) => {
  it.each([
    ['touch', true],
    ['mouse', false],
  ])('popups, a window and the overlay work by %s', async (_input, touch) => {
    const { game, backend } = await openGame({ size, touch }, { clock: Date.now });
    // Read from the browser's storage, so the toggle must have saved its value and not just
    // changed its look.
    const volume = () => game.page.evaluate(() => JSON.parse(localStorage.settingsAudio).effectsVolume);
    const logins = () => backend.requests.filter(({ path }) => path.startsWith('/login'));
    await game.node(BENEATH);

    await game.send(SettingsNotifications.OPEN);
    await expectOnScreen(game, 'SettingsPopup/CloseButton', 'SettingsPopup/BigCloseButton');
    await game.tap('Sounds/Toggle');
    expect(await volume()).toBe(0);

    await game.tap('CreditsButton');
    await game.node('CreditsWindow');
    // Without this wait the taps on the window could be swallowed, and it would not close.
    await inputAllowed(game);
    expect(await game.isShown('SettingsPopup')).toBe(false);
    await expectOnScreen(game, 'CreditsWindow/Content', 'Content/CloseButton');
    await game.tap('Content/CloseButtonBig');
    await game.gone('CreditsWindow');

    await game.send(SettingsNotifications.OPEN);
    await game.tap('DeleteAccount/Button');
    expect(await game.label('MessagePopup/Title')).toBe('WARNING');
    await expectOnScreen(game, 'MessagePopup/Message', 'ButtonContainer');
    await game.tap('ButtonContainer/SecondaryButton');
    expect(await game.isShown('PopupRootPrefab')).toBe(false);

    await game.send(SceneNotifications.ADD_LOADING_OVERLAY);
    await expectOnScreen(game, 'LoadingOverlay/LoadingAnimation');
    // Aimed at the login button under the overlay. No login may come of it, which is checked once
    // the overlay is gone.
    await game.tap(BENEATH);
    await game.send(SceneNotifications.REMOVE_LOADING_OVERLAY);
    expect(await game.isShown('LoadingOverlay')).toBe(false);
    expect(await game.isShown(BENEATH)).toBe(true);
    expect(logins()).toEqual([]);

    await game.tap(BENEATH);
    await game.node('NicknameGroup');
    // The same tap works now, which shows that it was the overlay that held back the earlier one.
    expect(logins()).toHaveLength(1);
  });
});

it('offers a reload when the lobby does not arrive, and reaches it after that', async () => {
  const { game, backend } = await openGame({ touch: true }, { clock: Date.now });
  await game.tap('ButtonGuest');
  await game.tap('NameEntry/EditBox');
  // Tapping the edit box brings up a real input element of the page, which takes the text.
  await game.page.locator('input').fill('Mila7');
  await game.page.keyboard.press('Enter');
  await game.tap('NicknameGroup/ConfirmButton');
  await game.node('XPBalance');

  // The lobby scene is in this chunk of the build.
  await game.page.route('**/screens-*.js', (route) => route.abort());
  // The user is known by now, so the game heads for the lobby by itself and meets the chunk that
  // is refused.
  await game.goto(backend.url);
  await expectOnScreen(game, 'MessagePopup/Message');
  // Lifted before the reload is tapped, or the new page would fail in the same way.
  await game.page.unrouteAll();
  // Many a phone's browser asks for the chunk again only in a new page.
  const { x, y } = await game.placeOf('ButtonContainer/ConfirmButton');
  // The wait for the load starts together with the tap, as a quick reload could be over before a
  // wait that starts later.
  await Promise.all([game.page.waitForEvent('load'), game.page.touchscreen.tap(x, y)]);
  await game.node('XPBalance');

  expect(await game.isShown('MessagePopup')).toBe(false);
  await inputAllowed(game);
  // Only errors that name the refused chunk are forgiven.
  expect(game.takeErrors().filter((error) => !error.includes('/screens-'))).toEqual([]);
});
