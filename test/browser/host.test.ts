/*
 * Checks in a real browser what passes between the page and the game: input, the drawing of
 * pictures, lost WebGL contexts, resizes, hidden tabs, the splash and the files of the build. Many
 * tests open a fixture, and the last ones run the built game with a back-end. Where a picture has
 * to survive something, `looksAsBefore` takes the reference first and gives back the comparison,
 * so it must be called before the test changes anything.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, inject, test } from 'vitest';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { looksAsBefore } from './harness/looks';
import { openGame, openPreview } from './harness/open';

const EVERYTHING = '/test/browser/fixtures/drawing.tsx#everything';
const PAD = '/test/browser/fixtures/input.tsx';

test('a finger taps, and cancels by leaving the node', async () => {
  const game = await openPreview(PAD, { touch: true, pixelRatio: 2 });
  await game.tap('Log');
  await game.tap('Pad');
  // The finger goes down on the pad and ends 200 units away from it, so the touch closes with a
  // cancel and not with an end. The first tap, on the label, leaves no entry.
  await game.drag('Pad', { x: 0, y: 200 });
  expect(await game.label('Log')).toBe('touchstart touchend touchstart touchmove touchcancel');
});

test('the mouse hovers, clicks with its first button only and turns the wheel; keys arrive', async () => {
  const game = await openPreview(PAD);
  const { mouse, keyboard } = game.page;
  await game.tap('Pad');
  await mouse.wheel(0, 120);
  // The call for the wheel may return before the page has handled it. Waiting here keeps the order
  // of the log, which is compared as a whole below.
  await expect.poll(() => game.label('Log')).toContain('wheel');
  await mouse.down({ button: 'right' });
  await mouse.up({ button: 'right' });
  await mouse.move(5, 5);
  await keyboard.press('Space');
  // The right button leaves no entry, and 120 downwards arrives as -120.
  expect(await game.label('Log')).toBe('mouseenter touchstart touchend wheel:-120 mouseleave key:Space');
});

test('a still screen is not drawn again', async () => {
  const game = await openPreview(EVERYTHING);
  const pictures = () => game.page.evaluate(() => window.engine.renderer.pictureCount);
  // Lets a frame pass, so that a picture still due from opening is not counted.
  await game.frames();
  const before = await pictures();
  await game.frames(10);
  expect(await pictures()).toBe(before);
  await game.set('Mover', { x: 10 });
  await game.frames(10);
  // Ten frames after one change make one picture, not ten.
  expect(await pictures()).toBe(before + 1);
});

test('what changes while hidden costs no picture, and is right when shown', async () => {
  const game = await openPreview(EVERYTHING);
  const expectSamePicture = await looksAsBefore(game);
  const mover = await game.node('Mover');
  const pictures = await mover.evaluate((node) =>
    [{ x: 300 }, { active: false }, { x: 0 }, { active: true }].map((change) => {
      const before = window.engine.renderer.pictureCount;
      Object.assign(node, change);
      // The frame is run by hand within the same call, so no frame of the browser can come between
      // the change and the count.
      window.engine.frame();
      return window.engine.renderer.pictureCount - before;
    }),
  );
  // Moving and hiding cost a picture each, moving while hidden costs none, and showing costs one.
  // That last picture must already have the mover at 0, not at the 300 that was drawn before.
  expect(pictures).toEqual([1, 1, 0, 1]);
  await expectSamePicture();
});

test('a tree that was detached for a while is drawn as before', async () => {
  const game = await openPreview(EVERYTHING);
  const expectSamePicture = await looksAsBefore(game);
  await (await game.node('Mover')).evaluate(({ parent: tree }) => {
    // Read before the removal, as the tree has to return to the same parent afterwards.
    const home = tree?.parent;
    tree?.removeFromParent();
    window.engine.frame();
    if (tree) home?.addChild(tree);
  });
  await expectSamePicture();
});

test('pictures go on although every frame throws', async () => {
  const game = await openPreview(EVERYTHING);
  await game.page.evaluate(() =>
    window.engine.events.on('before-update', () => {
      throw new Error('Offside');
    }),
  );
  // Changed while the frames throw: the black pixel below can only come from a picture drawn after
  // this.
  await game.set('Mover', { active: false });
  expect((await game.screenshot()).colorAt(100, 500)).toBe('#000000');
  await game.page.evaluate(() => window.engine.events.off('before-update'));
  await game.frames();
  // Many frames throw the same error, so the set folds them into one entry, while an error of
  // another kind would add a second. Comparing first lines leaves the stacks out.
  expect(new Set(game.takeErrors().map((error) => error.split('\n')[0]))).toEqual(new Set(['Error: Offside']));
});

test.each([
  ['with nothing changed', false],
  ['with what changed meanwhile', true],
])('the picture is back after a context loss, %s', async (_, changes) => {
  const game = await openPreview(EVERYTHING);
  const expectSamePicture = await looksAsBefore(game);
  if (changes) await game.set('Mover', { x: 300 });
  await game.frames();
  const restore = await game.loseContext();
  // The last picture before the loss had the mover at 300. Bringing that one back would fail, as
  // the reference has it at 0.
  if (changes) await game.set('Mover', { x: 0 });
  await game.frames();
  await restore();
  await expectSamePicture();
});

test('a page that never gets its context back loads anew, but not while it is hidden or offline', async () => {
  const game = await openPreview(EVERYTHING);
  const { page } = game;
  const setHidden = (hidden: boolean) =>
    page.evaluate((hidden) => {
      // Stands in for a tab that is really hidden. Without `configurable` the second call could
      // not define the property again.
      Object.defineProperty(document, 'hidden', { configurable: true, value: hidden });
      document.dispatchEvent(new Event('visibilitychange'));
    }, hidden);
  let loads = 0;
  page.on('load', () => loads++);
  // The page's clock is replaced before the context is lost, so that timers started by the loss
  // obey `runFor` and the minutes pass at once.
  await page.clock.install();
  await game.loseContext();
  await setHidden(true);
  await page.clock.runFor(60_000);
  expect(loads).toBe(0);
  // Offline comes before visible: the other way round, the page could reload in between.
  await page.context().setOffline(true);
  await setHidden(false);
  await page.clock.runFor(60_000);
  // The browser's own error page would be there by then.
  await page.waitForTimeout(1000);
  // The game's own window is still there, so no navigation has replaced it.
  expect(await page.evaluate(() => 'engine' in window)).toBe(true);
  await page.context().setOffline(false);
  // Ten seconds of the page's clock must be enough to start the reload; the poll then gives the
  // loading itself real time.
  await page.clock.runFor(10_000);
  await expect.poll(() => loads).toBe(1);
});

test('after a resize the picture fills the screen at its pixel ratio, and taps still hit', async () => {
  const game = await openPreview(PAD, { pixelRatio: 2 });
  await game.page.setViewportSize({ width: 360, height: 800 });
  // A height of 800 at a pixel ratio of 2 makes 1600 rows, the sign that the resize has reached
  // the canvas.
  await game.page.waitForFunction(() => document.querySelector('canvas')?.height === 1600);
  const pad = (await game.screenshot()).areaOf('#ffffff');
  // Compared in tens of pixels, which forgives about five either way: a width from 195 to just
  // under 205 counts as 20.
  expect([pad.x, pad.y, pad.width, pad.height].map((value) => Math.round(value / 10))).toEqual([20, 50, 20, 20]);
  await game.tap('Pad');
  expect(await game.label('Log')).toContain('touchend');
});

test('a tab that was hidden shows what changed meanwhile', async () => {
  const game = await openPreview(EVERYTHING);
  const expectSamePicture = await looksAsBefore(game);
  await game.set('Mover', { x: 300 });
  await game.frames();
  // A driven page always counts as seen, so the test does what a browser does: it holds the frames back.
  await (await game.node('Mover')).evaluate(async (mover) => {
    const request = window.requestAnimationFrame.bind(window);
    const held: FrameRequestCallback[] = [];
    // `push` gives the new length, which serves as the number that a request has to return.
    window.requestAnimationFrame = (callback) => held.push(callback);
    // A frame asked for before the swap still comes. After this wait it has run, and the request
    // it made for the next one is among those held.
    await new Promise(request);
    mover.x = 0;
    await new Promise((resolve) => setTimeout(resolve, 300));
    window.requestAnimationFrame = request;
    // Hands the held callbacks to the browser once its own function is back, so that the loop goes
    // on by itself.
    held.forEach(request);
  });
  await expectSamePicture();
});

test('the splash stands until the loading scene has its pictures, which leave out those shown later', async () => {
  const { game } = await openGame();
  const { page } = game;
  let letThrough = () => {};
  const held = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  // This handler gives no answer, so the request stays open to the end. The splash can go only if
  // it does not wait for such a picture.
  await page.route(/Goalmouth/, () => {});
  await page.route(/KickOff/, (route) => held.then(() => route.continue()));
  // Returns as soon as the new document begins, while the pictures are still held back.
  await page.reload({ waitUntil: 'commit' });
  await page.waitForFunction(() => window.engine?.scenes.current);
  // Gives the splash thirty frames in which it could vanish too early.
  await game.frames(30);
  expect(await page.locator('#splash').isVisible()).toBe(true);
  letThrough();
  await page.locator('#splash').waitFor({ state: 'detached' });
  expect(await game.isShown('Background_1')).toBe(true);
});

test('a phone build keeps clear of the notch that its web view knows of', async () => {
  const { game, backend } = await openGame({}, { settings: { platform: BuildTypePlatform.IOS } });
  const withoutNotch = await game.placeOf('Logo');
  const session = await game.page.context().newCDPSession(game.page);
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 40 } });
  await game.goto(backend.url);
  // An inset of 40 at the top must move the logo down by the same 40.
  expect((await game.placeOf('Logo')).y - withoutNotch.y).toBeCloseTo(40);
});

test('the production build runs from the back-end, and keeps the engine from a player', async () => {
  const { game, backend } = await openGame();
  await game.frames();
  await game.page.route('**/settings.json', (route) => route.fulfill({ json: { ...backend.settings, debug: false } }));
  await game.page.reload();
  // The page has no engine to ask here, so the size of the canvas tells that the game has started.
  await game.page.waitForFunction(() => document.querySelector('canvas')?.height === 480);
  expect(await game.page.evaluate(() => 'engine' in window)).toBe(false);
});

test('the build has neither static blocks nor lookbehind, which the oldest browsers cannot read', () => {
  const folder = `${inject('dist')}/assets`;
  const chunks = readdirSync(folder).filter((file) => file.endsWith('.js'));
  // Finds `static{` with or without a space, and `(?<=` or `(?<!`. A named group such as
  // `(?<year>` passes, as its name follows the bracket directly.
  const unreadable = (file: string) => /\bstatic ?\{|\(\?<[=!]/.test(readFileSync(`${folder}/${file}`, 'utf8'));
  expect(chunks.filter(unreadable)).toEqual([]);
});
