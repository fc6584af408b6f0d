/*
 * Probes the colours around the hole of one overlay in a fixture page, while the node's place and
 * the component's fields are changed from outside.
 */
import { test } from 'vitest';
import type { HoleOverlayComponent } from '#game/view/component/HoleOverlayComponent';
import { expectColors } from './harness/looks';
import { openPreview } from './harness/open';

const [CLEAR, HALF_SHADED, SHADED, DARK] = ['#ffffff', '#a3a3a3', '#464646', '#000000'];

test("the tutorial's hole follows its node, radii and opacity, and closes completely", async () => {
  const game = await openPreview('/test/browser/fixtures/hole.tsx');
  const overlay = await game.node('HoleOverlay');
  const setHole = (values: Partial<HoleOverlayComponent>) =>
    overlay.evaluate((node, values) => void Object.assign(node.components[1], values), values);

  // From the lower left corner; the probes count from the middle.
  await game.set('HoleOverlay', { x: 540 - 200, y: 960 - 500 });
  // The hole's centre now lies 200 left of the middle and 500 below it. A radius of 300 puts its
  // right edge at -200 + 300 = 100, so the probe at 90 is just inside.
  await setHole({ radiusX: 300, radiusY: 100 });
  await expectColors(game, {
    inside: [90, -500, CLEAR],
    'half way through the edge': [205, -500, HALF_SHADED],
    'beyond the short radius': [-200, -320, SHADED],
    'where a flipped hole would be': [-200, 500, SHADED],
  });

  // A negative radius must not leave a rest of the soft edge: the probe is 10 units from the
  // centre and still expects full black.
  await setHole({ radiusX: -50, radiusY: 0, opacity: 255 });
  await expectColors(game, { closed: [-190, -500, DARK] });
});
