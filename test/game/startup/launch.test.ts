import { expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { Node } from '#engine/core/Node';
import { HeadlessHost } from '#engine/headless/HeadlessHost';
import { launchGame } from '#test/support/game';

it.each([
  { isMobile: false, forceDesktopScreenRatio: true, covered: true },
  { isMobile: true, forceDesktopScreenRatio: true, covered: false },
  { isMobile: false, forceDesktopScreenRatio: false, covered: false },
])('keeps the screen cover across scenes: %j', async ({ isMobile, forceDesktopScreenRatio, covered }) => {
  await launchGame({
    settings: { forceDesktopScreenRatio },
    host: { device: { ...new HeadlessHost().device, isMobile } },
  });
  engine.scenes.run(new Node());
  expect(engine.scenes.stage.find('ScreenCover')?.activeInHierarchy ?? false).toBe(covered);
});
