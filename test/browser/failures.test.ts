/*
 * Drives the production build through starts that go wrong and checks what the player is told.
 * Each test opens its own game and back-end, provokes a failure, then reads the message or waits
 * for the guest button. Expected errors must be taken with `takeErrors`, since any left over fail
 * the test when its page closes.
 */
import { expect, it } from 'vitest';
import { openGame } from './harness/open';

it('shows the reconnect message when an answer makes the game throw, and its button starts over', async () => {
  const { game, backend } = await openGame({}, { clock: Date.now });
  // A number has no `split`, so reading this answer throws in the page; `Object.assign` gets it
  // past the type check.
  Object.assign(backend.options, { minRequiredVersion: 7 });
  await game.tap('ButtonGuest');
  expect(await game.label('MessagePopup/Title')).toBe('DISCONNECT');
  expect(game.takeErrors()).toEqual([expect.stringContaining('split')]);

  // Put back before the tap, so that the new start gets a string it can split.
  backend.options.minRequiredVersion = '1.0.0';
  await game.tap('MessagePopup/ButtonContainer/ConfirmButton');
  await game.gone('MessagePopup');
  await expect.poll(() => backend.requests.some(({ path }) => path === '/player')).toBe(true);
});

/** What takes a feature away from a page. */
const REMOVALS = {
  webgl: `
    const { getContext } = HTMLCanvasElement.prototype;
    HTMLCanvasElement.prototype.getContext = function (type, options) {
      return type === 'webgl2' ? null : getContext.call(this, type, options);
    };`,
  avif: `
    const { set } = Object.getOwnPropertyDescriptor(HTMLImageElement.prototype, 'src');
    Object.defineProperty(HTMLImageElement.prototype, 'src', {
      set(url) {
        set.call(this, url.startsWith('data:image/avif') ? 'data:,' : url);
      },
    });`,
  functions: 'delete Array.prototype.findLast;',
};

it('names the cause when the game cannot start', async () => {
  const { game, backend } = await openGame();
  const { page } = game;
  await game.node('ButtonGuest');
  for (const [feature, removal] of Object.entries(REMOVALS)) {
    // Init scripts pile up and run on every later load, so each checks the query and removes only
    // its own feature.
    await page.addInitScript(`if (location.search === '?without=${feature}') { ${removal} }`);
  }
  const failureWithout = async (feature: string): Promise<string> => {
    // `game.goto` would also wait for `engine`, which a failed start may never set.
    await page.goto(`${backend.url}?without=${feature}`);
    const failure = page.locator('#failure');
    await failure.waitFor();
    return failure.innerText();
  };
  expect(await failureWithout('webgl')).toMatch(/WebGL 2.*try again/);
  expect(await failureWithout('avif')).toMatch(/too old.*try again/);
  expect(await failureWithout('functions')).toMatch(/too old.*try again/);
  // Comes last because the route stays in force; "scripts" matches no removal, so only the aborted
  // files stop this start.
  await page.route('**/*.js', (route) => route.abort());
  expect(await failureWithout('scripts')).toMatch(/connection.*try again/);
  game.takeErrors();
});

it("starts although a script of the phone's shell has failed", async () => {
  const { game, backend } = await openGame();
  // The page is parsed, and its own script has not run yet.
  await game.page.addInitScript(() => {
    const fail = () => {
      throw new Error("The shell's own");
    };
    // `once` matters: the state changes again at "complete", and a second error would break the
    // one-element match below.
    document.addEventListener('readystatechange', fail, { once: true });
  });
  await game.goto(backend.url);
  await game.node('ButtonGuest');
  expect(game.takeErrors()).toEqual([expect.stringContaining("The shell's own")]);
});
