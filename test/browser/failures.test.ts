import { expect, it } from 'vitest';
import { openGame } from './harness/open';

it('shows the reconnect message when an answer makes the game throw, and its button starts over', async () => {
  const { game, backend } = await openGame({}, { clock: Date.now });
  Object.assign(backend.options, { minRequiredVersion: 7 });
  await game.tap('ButtonGuest');
  expect(await game.label('MessagePopup/Title')).toBe('DISCONNECT');
  expect(game.takeErrors()).toEqual([expect.stringContaining('split')]);

  backend.options.minRequiredVersion = '1.0.0';
  await game.tap('MessagePopup/ButtonContainer/ConfirmButton');
  await game.gone('MessagePopup');
  await expect.poll(() => backend.requests.some(({ path }) => path === '/player')).toBe(true);
});

it('names the cause when the game cannot start', async () => {
  const { game, backend } = await openGame();
  const { page } = game;
  const failure = page.locator('#failure');
  await game.node('ButtonGuest');
  await page.addInitScript(`{
    const { getContext } = HTMLCanvasElement.prototype;
    HTMLCanvasElement.prototype.getContext = function (type, options) {
      return type === 'webgl2' ? null : getContext.call(this, type, options);
    };
  }`);
  await page.goto(backend.url);
  await failure.waitFor();
  expect(await failure.innerText()).toMatch(/WebGL 2.*try again/);

  await page.route('**/*.js', (route) => route.abort());
  await page.goto(backend.url);
  await failure.waitFor();
  expect(await failure.innerText()).toMatch(/connection.*try again/);
  game.takeErrors();
});
