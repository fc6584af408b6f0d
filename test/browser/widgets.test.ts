/*
 * Works a preview page of widgets with real touch, mouse, wheel and keyboard input, and checks
 * where things end up on the screen. The helpers each work one widget and run in turn on the same
 * page, for several screen shapes and both kinds of pointer. Further tests cover the wheel, the
 * look of pressed and locked buttons, and a viewport that shrinks as under an Android keyboard.
 */
import { describe, expect, test } from 'vitest';
import { Color } from '#engine/math/Color';
import type { LoopCarouselComponent } from '#game/view/component/LoopCarouselComponent';
import type { GamePage } from './harness/GamePage';
import { openPreview } from './harness/open';

const PAGE = '/test/browser/fixtures/widgets.tsx';
const SCREENS = [
  ['a narrow phone', { width: 216, height: 480 }],
  ['9:16', { width: 270, height: 480 }],
  ['a tablet', { width: 360, height: 480 }],
] as const;

const selectedCard = async (game: GamePage) =>
  (await game.node('Carousel')).evaluate(({ components }) => {
    // This function runs inside the page, where the type-only import does not exist, so the
    // carousel is known by its method and not by instanceof.
    const carousel = components.find((one): one is LoopCarouselComponent => 'getSelectedItem' in one);
    return carousel?.getSelectedItem()?.name;
  });

/** Waits until the node has stood still for some frames. */
async function restingPlace(game: GamePage, path: string) {
  // Compares places four frames apart and returns the first that did not change. A node that never
  // rests keeps this loop going until the test times out.
  for (let before = await game.placeOf(path); ; ) {
    await game.frames(4);
    const place = await game.placeOf(path);
    if (place.x === before.x && place.y === before.y) return place;
    before = place;
  }
}

async function workCarousel(game: GamePage, width: number) {
  const dots = await game.node('Dots');
  // The dots are told apart by position here, so the third gets a name that a path can find. The
  // expression ends in the name because a string can be handed back from the page, while a live
  // node cannot.
  await dots.evaluate((node) => Object.assign(node.children[2], { name: 'ThirdDot' }).name);
  await game.tap('ThirdDot');
  expect((await restingPlace(game, 'Content/Gift')).x).toBeCloseTo(width / 2);
  expect(await selectedCard(game)).toBe('Gift');
  // A third of the width to the left: 72 pixels on the 216 pixel phone. The distance grows with
  // the screen, so that the gesture means the same on each.
  await game.drag('Carousel', { x: -width / 3, y: 0 });
  expect(await selectedCard(game)).not.toBe('Gift');
}

async function workList(game: GamePage) {
  await game.tap('Team0/Join');
  expect(await game.label('Team0/Join/Label')).toBe('ASKED');
  const before = await game.placeOf('Team2/Join');
  await game.drag('Team2/Join', { x: 0, y: -60 });
  // The list must follow at least 45 of the 60 pixels; the slack leaves room for the part of a
  // drag that goes by before scrolling starts.
  expect((await game.placeOf('Team2/Join')).y).toBeLessThan(before.y - 45);
  expect(await game.label('Team2/Join/Label'), 'a drag presses no button').toBe('JOIN');
}

async function workChat(game: GamePage) {
  expect(await game.isShown('ToBeginning')).toBe(false);
  // Pulling the chat away from its resting end brings up the button that leads back. Its
  // disappearance is polled, since the way back may take some frames.
  await game.drag('Chat/Well/ScrollView', { x: 0, y: 60 });
  await game.tap('ToBeginning');
  await expect.poll(() => game.isShown('ToBeginning')).toBe(false);

  await game.tap('EditBox');
  const field = await game.page.locator('input:focus').boundingBox();
  const label = await game.placeOf('EditBox/Text');
  // The real input must lie over the drawn text. A precision of 0 allows less than half a pixel of
  // difference, and a missing box gives null, which fails too.
  expect(field && [field.x + field.width / 2, field.y + field.height / 2]).toEqual([
    expect.closeTo(label.x, 0),
    expect.closeTo(label.y, 0),
  ]);
  // Greek letters and an unclosed tag: the first must survive the input, the second must reach the
  // label escaped, not as markup.
  await game.page.keyboard.type('Γκολ <b>!');
  await game.tap('Send');
  expect(await game.label('Line60/Label')).toContain('Γκολ &lt;b&gt;!');
  expect([await game.page.locator('input').count(), await game.isShown('Placeholder')]).toEqual([0, true]);
}

describe.each(SCREENS)('on %s', (_, size) => {
  test.each([
    ['a finger', true],
    ['the mouse', false],
  ])('%s works the carousel, a list with buttons, and a chat with its edit box', async (_, touch) => {
    const game = await openPreview(PAGE, { size, touch });
    await workCarousel(game, size.width);
    await workList(game);
    await workChat(game);
  });
});

test('the wheel scrolls the list under the mouse, and a held button sinks in under a hand', async () => {
  const game = await openPreview(PAGE);
  const { mouse } = game.page;
  const { x, y } = await game.placeOf('Team1/Join');
  await mouse.move(x, y);
  await mouse.down();
  const button = await game.node('Team1/Join');
  // The scale is polled because the button takes time to sink in; it has to settle on exactly this
  // value while the mouse is still down.
  await expect.poll(() => button.evaluate(({ scale }) => scale)).toBe(0.895);
  expect(await game.page.locator('canvas').evaluate(({ style }) => style.cursor)).toBe('pointer');
  await mouse.up();
  await mouse.wheel(0, 120);
  // A design unit is a quarter of a pixel here.
  await expect.poll(async () => (await game.placeOf('Team1/Join')).y).toBeCloseTo(y - 30);
});

test('a button that is locked turns grey', async () => {
  const game = await openPreview(PAGE);
  const { x, y } = await game.placeOf('Team0/Join');
  const greenness = async () => {
    // Turns page pixels into design units from the middle of the screen, with y upwards: on a 270
    // by 480 page, x = 135 gives 135 * 4 - 540 = 0. The further 95 units move the sample left of
    // the button's centre.
    const { r, g } = Color.fromHex((await game.screenshot()).colorAt(x * 4 - 540 - 95, 960 - y * 4));
    return g - r;
  };
  expect(await greenness()).toBeGreaterThan(80);
  await game.tap('Team0/Join');
  await expect.poll(greenness).toBe(0);
});

test('an Android keyboard takes no room from the game, and the field stays above it', async () => {
  const game = await openPreview(PAGE, { touch: true, userAgent: 'Mozilla/5.0 (Linux; Android 14) Mobile' });
  const { page } = game;
  const frameHeight = () => page.evaluate(() => window.engine.view.frameSize.height);
  await game.tap('EditBox');
  // Shrinks the viewport as an opening keyboard would. The field has focus, so the frame must stay
  // 480 high while the field fits into the 280 that are left.
  await page.setViewportSize({ width: 270, height: 280 });
  await game.frames(4);
  const field = await page.locator('input:focus').boundingBox();
  expect(await frameHeight()).toBe(480);
  expect(field && field.y > 0 && field.y + field.height <= 280).toBe(true);

  await page.keyboard.type('Goal!');
  const { x, y } = await game.placeOf('Send');
  // A touch is given relative to the viewport, so what the page has scrolled must come off first.
  await page.touchscreen.tap(x, y - (await page.evaluate(() => scrollY)));
  expect(await game.label('Line60/Label')).toContain('Goal!');
  expect(await frameHeight(), 'while the keyboard goes').toBe(480);
  await page.setViewportSize({ width: 270, height: 480 });
  await game.frames(4);
  // No field is being edited now, so the same kind of shrinking counts as a real change of the
  // window.
  await page.setViewportSize({ width: 270, height: 400 });
  await expect.poll(frameHeight, { message: 'the game follows its window again' }).toBe(400);
});
