/*
 * Plays a guest's whole path in WebKit, from the first button to a shot at goal, and is skipped
 * where WebKit is not provided. The results of turns and shots are set on the backend before play
 * starts, so the match must lead to a goal attempt. Play ends once the shot has been requested and
 * its window has closed.
 */
import { expect, inject, test } from 'vitest';
import type { GamePage } from './harness/GamePage';
import { openGame } from './harness/open';
import { GO, PLAY, playUntil } from './harness/playUntil';
import { WebDriverPage } from './harness/WebDriverPage';

/** As when the player turns to another application for a moment. Playwright's own pages always count as seen. */
async function turnAway({ page }: GamePage): Promise<void> {
  if (!(page instanceof WebDriverPage)) return;
  const comeBack = await page.minimize();
  // Waiting for the hidden state first makes sure that the page has noticed it before the window
  // comes back.
  await page.waitForFunction(() => document.hidden);
  await comeBack();
  await page.waitForFunction(() => !document.hidden);
}

test.skipIf(!inject('webkit'))(
  'a guest plays in WebKit: a typed name, the lobby, a match and a shot at goal',
  async () => {
    const { game, backend } = await openGame({ browser: 'webkit' }, { clock: Date.now, lively: false });
    const { requests, switches } = backend;
    await game.tap('ButtonGuest');
    await game.tap('NameEntry/EditBox');
    await game.page.keyboard.type('Mila');
    await game.tap('NicknameGroup/ConfirmButton');
    expect(await game.label('XPBalance/LevelLabel')).toBe('LVL 1');
    expect(switches.me.name, 'typed after the proposed name').toMatch(/^Player\d+Mila$/);

    await turnAway(game);
    switches.nextTurns('GGG');
    switches.nextGateShots('goal');
    const hasShot = () => requests.some(({ path }) => path === '/gateShot');
    await playUntil(game, async () => hasShot() && !(await game.isShown('GateShotMinigameWindow')), GO, PLAY);
  },
);
