/*
 * Launches the whole game headlessly and looks at the launch scene, the cover that outlives scene
 * changes, and the recovery when the loading scene cannot be fetched.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { modules } from '#assets/bundle';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { HeadlessHost } from '#engine/headless/HeadlessHost';
import { centerOf, play, tap } from '#test/support/engine';
import { launchGame } from '#test/support/game';

// Silences error output during these launches.
beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

it.each([
  { isMobile: false, forceDesktopScreenRatio: true, covered: true },
  { isMobile: true, forceDesktopScreenRatio: true, covered: false },
  { isMobile: false, forceDesktopScreenRatio: false, covered: false },
])('keeps the screen cover across scenes: %j', async ({ isMobile, forceDesktopScreenRatio, covered }) => {
  await launchGame({
    settings: { forceDesktopScreenRatio },
    host: { device: { ...new HeadlessHost().device, isMobile } },
  });
  await engine.assets.idle();
  // The cover is looked up on the stage and not in the current scene, which is why it can survive
  // a scene change.
  expect(engine.scenes.current?.find('Main')).toBeUndefined();
  expect(engine.scenes.stage.find('ScreenCover')?.activeInHierarchy ?? false).toBe(covered);
});

it('offers a reload on the launch scene when the loading scene does not arrive', async () => {
  // The original lookup is bound before the spy replaces it; calling modules.has inside the mock
  // would call the mock again.
  const has = modules.has.bind(modules);
  const outage = vi.spyOn(modules, 'has').mockImplementation((path) => path !== 'scenes/LoadingScene' && has(path));
  const { recorder } = await launchGame({ host: { frameSize: { width: 360, height: 640 } } });
  await play();
  const popup = (engine.scenes.current as Node).require('MessagePopup');
  // In a frame of 360 by 640 the centre is 180, 320, and the popup spans the full width.
  expect(engine.view.worldToFrame(centerOf(popup))).toMatchObject({ x: 180, y: 320 });
  expect(engine.view.scale * popup.width).toBe(360);

  // The outage must end before the tap, or the reload would miss the scene again.
  outage.mockRestore();
  tap(popup.require('ButtonContainer/ConfirmButton'));
  await play();
  expect(popup.isValid).toBe(false);
  expect(recorder.bodiesOf('sceneChanged')).toEqual(['loadingSceneMediator']);
});
