/*
 * Goes through the outcomes of a Google sign-in on a test sheet and checks which of them reach the
 * back-end.
 */
import { expect, it } from 'vitest';
import { openGame } from './harness/open';

const GOOGLE_BUTTON = 'Canvas/LoginGroup/Layout/ButtonGoogle';

it('signs in through the test sheet after a cancel and a failure, and by itself after a reload', async () => {
  const { game, backend } = await openGame({ size: { width: 360, height: 640 } }, { clock: Date.now });
  const logins = () => backend.requests.filter(({ path }) => path === '/login/google').map(({ body }) => body);

  for (const name of ['Cancel', 'Fail', 'Robin Keeper']) {
    await game.tap(GOOGLE_BUTTON);
    await game.page.getByRole('button', { name }).click();
    // The sheet must be gone before the next round, or it could catch the tap meant for the
    // button.
    await game.page.getByRole('dialog').waitFor({ state: 'detached' });
  }
  await game.node('Canvas/NicknameGroup');
  // One request after three sheets: neither the cancel nor the failure has asked for a login.
  expect(logins()).toMatchObject([{ authToken: 'test-google-robin', name: 'Robin Keeper' }]);

  await game.goto(backend.url);
  // The empty object accepts the first login as it is; only the one after the reload is looked at.
  await expect.poll(logins).toMatchObject([{}, { isTokenCustom: true }]);
  await game.page.goto('about:blank');
  expect(game.takeErrors().filter((error) => error.includes('sign-in failed'))).toHaveLength(2);
});
