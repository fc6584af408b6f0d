/*
 * Probes how 3D and 2D share one canvas: scenes under the 2D layer, figures within it, and what
 * remains after changes, hiding and lost contexts. The tables hold points counted from the middle
 * of the screen, y upwards, with the colour expected there. The tests share one fixture page but
 * open it anew, so changes do not carry over. The last test reads the build instead, and checks
 * that the 3D and physics libraries stay out of what loads first.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, inject, test } from 'vitest';
import type { MeshRenderer } from '#engine/3d/MeshRenderer';
import { expectColors, looksAsBefore, type Probes } from './harness/looks';
import { openPreview } from './harness/open';

const FIXTURE = '/test/browser/fixtures/spaces.tsx';
const [BLACK, WHITE, RED, GREEN, BLUE, YELLOW] = ['#000000', '#ffffff', '#ff0000', '#00ff00', '#0000ff', '#ffff00'];

const SCENE: Probes = {
  'a mesh stands upright': [-370, 870, RED],
  '2D lies over it': [-290, 810, YELLOW],
  'mirrored, it still shows its face': [-50, 850, GREEN],
  'its back is not drawn': [350, 850, BLACK],
  'the first colour over a dark base': [-350, 550, '#804400'],
  'the second colour': [-250, 550, '#008080'],
  'a missing colour is white': [-350, 450, '#808080'],
  'no colour outside the mask': [-250, 450, '#404040'],
  'alpha and opacity multiply': [0, 500, '#404040'],
  'a shader of its own, with its uniform': [250, 500, '#ff00ff'],
  'a bone turns and moves a skinned mesh': [-350, 250, GREEN],
  'a sprite wears its mask as in 2D': [-50, 250, '#804400'],
  'a particle faces the camera': [330, 230, GREEN],
};

const FIGURE: Probes = {
  'a figure stands upright over what came before': [-200, -480, GREEN],
  'its lower half': [-200, -550, WHITE],
  'what comes after lies over it': [-300, -550, YELLOW],
  'around it, it is clear': [-200, -650, BLUE],
  'a mask cuts it': [-200, -420, BLUE],
};

test('scenes lie under the 2D layer and figures within it, on any screen', async () => {
  const game = await openPreview(FIXTURE);
  await expectColors(game, { ...SCENE, ...FIGURE });
  // The window gets another shape, yet the same points must show the same colours, so the probes
  // do not depend on its size.
  await game.page.setViewportSize({ width: 500, height: 600 });
  await game.page.waitForFunction(() => document.querySelector('canvas')?.height === 600);
  await expectColors(game, { ...SCENE, ...FIGURE });
});

test('a figure follows its nodes and materials, and a hidden scene leaves the 2D layer whole', async () => {
  const game = await openPreview(FIXTURE);
  await game.set('World', { active: false });
  await game.set('Inner', { y: -50 });
  // Lowering the inner node brings its lower, white half to -700 and uncovers the blue behind its
  // old place at -480.
  await expectColors(game, { moved: [-200, -700, WHITE], left: [-200, -480, BLUE], night: [-370, 870, '#081433'] });
  await (await game.node('Inner')).evaluate((node) =>
    (node.components[0] as MeshRenderer).material.setProperty('diffuseTexture', undefined),
  );
  await expectColors(game, { plain: [-320, -700, WHITE] });
  // Half of 255, so white mixes evenly with the blue behind it: red and green come to 128, which
  // is 80 in hex, and blue stays at ff.
  await game.set('Figure', { opacity: 127.5 });
  await expectColors(game, { faded: [-200, -700, '#8080ff'] });
  await (await game.node('Figure')).evaluate((node) => node.destroy());
  await expectColors(game, { gone: [-200, -700, BLUE] });
});

test('a still 3D picture is not drawn again, and is back after a context loss', async () => {
  const game = await openPreview(FIXTURE);
  // Hidden before the reference is taken, as a picture that moves by itself would spoil both the
  // count and the comparison.
  await game.set('Sparks', { active: false });
  const expectSamePicture = await looksAsBefore(game);
  const pictures = () => game.page.evaluate(() => window.engine.renderer.pictureCount);
  const before = await pictures();
  await game.frames(10);
  expect(await pictures()).toBe(before);
  await game.set('Inner', { y: 0 });
  await game.frames();
  const restore = await game.loseContext();
  // Set while the context is gone. The last picture drawn had the node at 0, so merely bringing
  // that back would not match the reference.
  await game.set('Inner', { y: 100 });
  await game.frames();
  await restore();
  await expectSamePicture();
});

test('the 2D layer is back after a context loss while 3D is hidden, and nothing is refused on the way', async () => {
  const game = await openPreview(FIXTURE);
  for (const name of ['World', 'Scenery', 'Figure']) await game.set(name, { active: false });
  const expectSamePicture = await looksAsBefore(game);
  const said: string[] = [];
  // WebGL does not throw on a refused call; the browser writes a warning such as INVALID_OPERATION
  // to the console. So the messages are gathered from before the loss until after the restoring.
  game.page.on('console', (message) => said.push(message.text()));
  const restore = await game.loseContext();
  await restore();
  await expectSamePicture();
  expect(said.filter((text) => text.includes('INVALID'))).toEqual([]);
});

test('no chunk of the build but their own two imports three.js or Rapier outright', () => {
  const folder = `${inject('dist')}/assets`;
  const importersOf = (chunk: RegExp) =>
    readdirSync(folder)
      .filter((file) => file.endsWith('.js'))
      .filter((file) => {
        // Matches `from"./x.js"` and `import"./x.js"`, which load along with the chunk. A dynamic
        // `import("./x.js")` has a bracket before the quote and does not match.
        const imports = readFileSync(`${folder}/${file}`, 'utf8').matchAll(/(?:from|import)\s*"\.\/([^"]+)"/g);
        return [...imports].some(([, imported]) => chunk.test(imported));
      })
      .map((file) => file.split('-')[0]);
  expect(importersOf(/^(3d|physics)-/).toSorted()).toEqual(['Pass3D', 'Simulation']);
  // The two importers are themselves imported by no chunk outright, so the libraries do not come
  // in through them either.
  expect(importersOf(/^(Pass3D|Simulation)-/)).toEqual([]);
});
