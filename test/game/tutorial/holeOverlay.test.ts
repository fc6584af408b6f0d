/*
 * Runs the clips of the hole overlay directly on its view logic, without a mediator, and reads
 * radii and alpha from the spotlight. Positions and radii go in as design units and come out as
 * pixels, here twice as large.
 */
import { expect, test } from 'vitest';
import { Spotlight } from '#engine/2d/Spotlight';
import { engine } from '#engine/core/Engine';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { TutorialAnnotationHoleOverlayAnimation as Entrance } from '#game/constants/tutorial/TutorialAnnotationHoleOverlayAnimation';
import { HoleOverlayViewLogic } from '#game/view/vl/tutorial/HoleOverlayViewLogic';
import { advance, bootEngine, canvas } from '#test/support/engine';

/** On a screen with two pixels to the design unit. */
async function openHole(radius: number | { x: number; y: number }, entrance?: Entrance) {
  bootEngine({ frameSize: { width: 2160, height: 3840 } });
  await engine.assets.fetch(AssetsNames.HOLE_OVERLAY);
  const hole = new HoleOverlayViewLogic(canvas(), { x: 540, y: 300 }, radius, entrance);
  const spotlight = hole.getNode().requireComponent(Spotlight);
  const look = () => [spotlight.radiusX, spotlight.radiusY, spotlight.color.a].map(Math.round);
  return { hole, spotlight, look };
}

// IN closes in from three times the final size while it fades in; OUT and a missing entrance open
// from nothing at full alpha.
test.each([
  { entrance: Entrance.IN, radius: { x: 500, y: 150 }, first: [3000, 900, 0], last: [1000, 300, 185] },
  { entrance: Entrance.OUT, radius: 200, first: [0, 0, 185], last: [400, 400, 185] },
  { entrance: undefined, radius: 200, first: [0, 0, 185], last: [400, 400, 185] },
])('a hole that comes $entrance goes from $first to $last', async ({ entrance, radius, first, last }) => {
  const { hole, spotlight, look } = await openHole(radius, entrance);
  expect(spotlight.holePosition).toMatchObject({ x: 1080, y: 600 });
  expect(look()).toEqual(first);
  hole.createAppear(500).play();
  advance(520);
  expect(look()).toEqual(last);
});

test('a hole that is closed early widens and fades from where it has got to', async () => {
  const { hole, look } = await openHole(200);
  const appear = hole.createAppear(500);
  appear.play();
  advance(250);
  // Stopped first, so that the two clips do not both drive the radius.
  appear.stop();
  hole.createDisappear(400).play();
  advance(200);
  // Half of the appearing has brought the radius to 200 pixels, and half of the way from there to
  // 1200 adds 500.
  expect(look()[0]).toBe(700);
  advance(220);
  expect(look()).toEqual([1200, 1200, 0]);
});
