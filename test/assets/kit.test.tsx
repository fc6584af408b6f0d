/*
 * Mounts kit components in a booted engine and measures the result: laid-out text, blocked touches
 * and the place of a list row. The last test runs a whole dev scene instead and drives it by taps
 * and played time. Its steps build on one another, since the window has to be shut again before
 * the tabs are used. Its check for logged errors comes last, so that it covers the entire run.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Animation } from '#engine/animation/Animation';
import { engine } from '#engine/core/Engine';
import { NodeEventType } from '#engine/core/events';
import { Prefab } from '#engine/prefab/Prefab';
import { Label } from '#engine/text/Label';
import { ScrollView } from '#engine/ui/ScrollView';
import { I18n } from '#game/utils/I18n';
import { ListRow, PrimaryButton, ScrollList, WindowFrame } from '#kit';
import { advance, bootEngine, canvas, mountLoaded, play, tap } from '#test/support/engine';

beforeEach(() => void bootEngine());

it('fills a button from its text key, and keeps a long phrase inside it', async () => {
  await I18n.load();
  I18n.init();
  const button = await mountLoaded(<PrimaryButton width={300} textKey="scene.loading.buttonFacebook" />);
  const label = button.requireComponent(Label, 'Label');
  expect(label.string).toBe('CONTINUE WITH FACEBOOK');
  for (const run of label.layout.runs) expect(run.width).toBeLessThan(300);
});

it('lets no tap through a window, even in the corner of a very wide screen', async () => {
  // The hook has already booted with the default frame; booting again gives this test a 32:9
  // screen.
  bootEngine({ frameSize: { width: 3840, height: 1080 } });
  const behind = await mountLoaded(<node width={20_000} height={20_000} />);
  const tapped = vi.fn();
  behind.on(NodeEventType.TOUCH_END, tapped);
  const window = await mountLoaded(<WindowFrame />);
  tap({ x: 1, y: 1 });
  tap(window.require('Content'));
  expect(tapped).not.toHaveBeenCalled();

  // The same tap gets through once the window is gone, so it was the window that stopped the
  // earlier ones and not a tap that missed.
  window.destroy();
  tap({ x: 1, y: 1 });
  expect(tapped).toHaveBeenCalledOnce();
});

// The two places mirror each other: 400 - 18 - 64 = 318 for the top edge, and -318 for the bottom
// edge.
it.each([
  ['top', false, 400 - 18 - 64],
  ['bottom', true, -400 + 18 + 64],
])('hangs a short list from its %s edge', async (_, fromBottom, rowY) => {
  const list = await mountLoaded(
    <ScrollList fromBottom={fromBottom}>
      <ListRow />
    </ScrollList>,
  );
  advance();
  expect(list.toLocal(list.require('Mask/Content/Row').worldPosition).y).toBeCloseTo(rowY);
});

it('runs the kit page: no picture is missing, the window comes and goes, the list scrolls to its last row', async () => {
  const errors = vi.spyOn(console, 'error');
  engine.scenes.run((await engine.assets.fetch('scenes/dev/KitScene', Prefab)).instantiate());
  await play();
  const [window, content] = [canvas().require('Window'), canvas().require('Window/Content')];

  tap(canvas().require('Pages/Parts/Match/OpenWindow'));
  // Right after the tap the content still lies wholly below y = 0, so the opening animation has to
  // start from there. After 520 more it must rest at y 0 and scale 1, with the animation over.
  expect(content.worldBox.y + content.worldBox.height).toBeLessThan(0);
  await play(520);
  expect([content.y, content.scale, window.requireComponent(Animation).isPlaying()]).toEqual([0, 1, false]);
  tap(content.require('CloseButton'));
  await play(440);
  expect(window.active).toBe(false);

  tap(canvas().require('Tabs/Lists'));
  const list = canvas().require('Pages/Lists/Ranking/ScrollView');
  list.requireComponent(ScrollView).scrollToBottom();
  advance();
  // Index 499 is the 500th row, so this also fails if the list was filled with fewer rows.
  expect(list.containsWorldPoint(list.require('Mask/Content').children[499].worldPosition)).toBe(true);
  expect(errors).not.toHaveBeenCalled();
});
