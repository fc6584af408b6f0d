/*
 * Opens drawing fixtures in a real page and compares colours at given points of the picture. A
 * first table of tests looks at fixtures as they are drawn at the start. The others change the
 * node tree, a component or a material inside the page and probe again, which shows whether the
 * renderer notices the change. Changes within a test add up, so the expected colours depend on the
 * steps before them. The last tests reach into the renderer to count textures, wear out a shared
 * sheet and add a pass.
 */
import { expect, test } from 'vitest';
import type { Sprite } from '#engine/2d/Sprite';
import type { Color } from '#engine/math/Color';
import type { GamePage } from './harness/GamePage';
import { expectColors, type Probes } from './harness/looks';
import { openPreview } from './harness/open';

const FIXTURES = '/test/browser/fixtures/drawing.tsx#';
const [BLACK, WHITE, RED, GREEN, BLUE] = ['#000000', '#ffffff', '#ff0000', '#00ff00', '#0000ff'];

/**
 * The function runs in the page, where variables of the test do not exist, so the string is handed
 * over as an argument. The text must be the first component of the node.
 */
const setText = async (game: GamePage, path: string, string: string) =>
  (await game.node(path)).evaluate((node, string) => void Object.assign(node.components[0], { string }), string);

// A probe is x, y and the expected colour. Some colours are worked out: '#404040' is 64 of 255, a
// quarter of white. Red as grey is 0.2126 * 255, about 54 or '#36', and green is 0.7152 * 255,
// about 182 or '#b6'.
test.each<[string, Probes]>([
  [
    'transforms',
    {
      'a picture stands upright': [-100, 700, RED],
      'an angle turns counter-clockwise': [-350, 100, GREEN],
      'a negative scale mirrors': [150, 100, GREEN],
      'turned about y, the middle stays': [-170, -600, WHITE],
      'turned about y, the sides come in': [-130, -600, BLACK],
      'a box grows from its anchor, scaled by its parent': [280, -520, WHITE],
      'nothing lies on the far side of the anchor': [80, -720, BLACK],
    },
  ],
  [
    'looks',
    {
      'opacities multiply': [-250, 600, '#404040'],
      'a tint multiplies': [350, 700, '#008000'],
      'red as grey': [-350, 100, '#363636'],
      'green as grey': [-150, 100, '#b6b6b6'],
      'additive blue over red': [400, 0, '#ff00ff'],
      'children inherit neither tint nor blending': [250, 0, GREEN],
    },
  ],
  [
    'masks',
    {
      'corner of a rectangle': [-430, 780, RED],
      'beside a rectangle': [-470, 600, BLACK],
      'inside an ellipse': [430, 600, GREEN],
      'corner of an ellipse': [430, 780, BLACK],
      'solid part of a picture': [-100, 100, BLUE],
      'clear part of a picture': [-100, -100, BLACK],
      'a later sibling is not masked': [0, -600, WHITE],
    },
  ],
  [
    'nestedMasks',
    {
      'in all three': [300, -100, RED],
      'outside the innermost': [300, 100, BLACK],
      'outside the one around it': [250, -300, BLACK],
      'outside the outermost': [420, -100, BLACK],
      'after them, inside the outermost': [350, -350, GREEN],
      'after them, outside the outermost': [450, -350, BLACK],
    },
  ],
  [
    'manyMasks',
    {
      'in the last of forty': [475, -800, WHITE],
      'above it': [475, -680, BLACK],
      'tip of a turned rectangle': [240, 600, RED],
      'where its corner was': [180, 780, BLACK],
      'a picture from one texture': [-314, 100, BLUE],
      'its clear half': [-186, 100, BLACK],
      'a picture from another': [314, 100, BLUE],
      'the clear half of that': [186, 100, BLACK],
      'a colour mask inside a mask': [-100, -300, '#800000'],
      'the rest of it': [100, -300, BLACK],
    },
  ],
])('draws %s', async (fixture, probes) => {
  // The part after the hash picks the fixture by its name.
  await expectColors(await openPreview(FIXTURES + fixture), probes);
});

test('the picture follows the tree as it changes', async () => {
  const game = await openPreview(`${FIXTURES}order`);
  await expectColors(game, { later: [100, 0, GREEN], child: [-150, 0, WHITE], inactive: [0, 600, BLACK] });

  const red = await game.node('Red');
  await red.evaluate((node) => {
    // Makes Red the last of its siblings, so it is now drawn over Green where the two overlap.
    node.setSiblingIndex(-1);
    // Moved and shown in one go, without a frame between, so the node must appear at its new place
    // at once.
    Object.assign(node.require('../Hidden'), { active: true, x: 300 });
  });
  await expectColors(game, { reordered: [100, 0, RED], 'moved while hidden': [450, 600, BLUE] });

  await red.evaluate((node) => {
    // The child has to leave before its parent is destroyed at the end of this step, or it would
    // go with it.
    node.require('../Green').addChild(node.require('Child'));
    node.require('../Hidden').opacity = 0;
    node.destroy();
  });
  await expectColors(game, { destroyed: [-100, 0, BLACK], rescued: [50, 0, WHITE], clear: [450, 600, BLACK] });

  await game.set('Green/Child', { width: 300 });
  // Switches off the sprite alone: the node stays active, so its child is still drawn at 180 while
  // the place at 300 turns black.
  await (await game.node('Green')).evaluate((node) => void Object.assign(node.components[0], { enabled: false }));
  await expectColors(game, { 'disabled sprite': [300, 0, BLACK], resized: [180, 0, WHITE] });
});

test('a sprite changes its material, blending and picture between two pictures', async () => {
  const game = await openPreview(`${FIXTURES}looks`);
  // Copies one property from the first component of another node. The key and the path go in as
  // arguments, since the function runs in the page. A path without leading dots names a child of
  // the changed node.
  const change = async (key: keyof Sprite, from: string) =>
    (await game.node('Changing')).evaluate(
      (node, { key, from }) =>
        void Reflect.set(node.components[0], key, Reflect.get(node.require(from).components[0], key)),
      { key, from },
    );
  await change('material', '../Grey');
  // The red picture becomes a grey of 54 in each channel, and the additive blue on top fills the
  // blue channel: 54, 54, 255.
  await expectColors(game, { grey: [400, 0, '#3636ff'], 'its children stay': [250, 0, GREEN] });
  await change('material', 'Glow');
  await expectColors(game, { plain: [400, 0, '#ff00ff'] });
  await change('spriteFrame', '../Grey');
  await expectColors(game, { 'red on green': [400, 150, BLUE], 'red on red': [100, 150, '#ff00ff'] });
  // Without adding, the blue replaces what lies under it instead of mixing to '#ff00ff'.
  await (await game.node('Glow')).evaluate((node) => void Object.assign(node.components[0], { additive: false }));
  await expectColors(game, { covering: [100, 150, BLUE] });
});

test('a mask follows its node and can be switched off', async () => {
  const game = await openPreview(`${FIXTURES}masks`);
  // The wider mask takes in x -470 at y 600 but not at y 300. That second point turns red later,
  // once the mask is switched off, which proves that there was something to hide.
  await game.set('Rect', { width: 500 });
  await expectColors(game, { inside: [-470, 600, RED], outside: [-470, 300, BLACK] });
  await (await game.node('Rect')).evaluate((node) => void Object.assign(node.components[0], { enabled: false }));
  await expectColors(game, { unmasked: [-470, 300, RED] });
});

test('what was covered is there again when its cover fades', async () => {
  const game = await openPreview(`${FIXTURES}covered`);
  await expectColors(game, { covered: [0, 0, BLUE] });
  // The text moves while it is still covered. When the cover fades, it must show at the new place
  // and leave nothing at the old one.
  await game.set('Text', { x: 300 });
  await game.set('Cover', { opacity: 0 });
  await expectColors(game, { 'moved meanwhile': [300, 0, '#ffff00'], 'where it was': [0, 0, BLACK] });
});

test('the far rows of a long list are there as soon as they come near', async () => {
  const game = await openPreview(`${FIXTURES}longList`);
  await expectColors(game, { first: [0, 0, BLUE], 'before the first': [0, 200, BLACK] });
  await game.set('Rows', { y: 30_000 });
  await expectColors(game, { 'jumped to': [0, 0, RED], above: [0, 580, BLUE], below: [0, -580, BLUE] });
  await game.set('Rows', { y: 0 });
  // A frame has to be drawn with the list back at its start, so that row 150 is out of sight again
  // before it is moved. It then comes near by its own move and not by that of its parent.
  await game.frames();
  await game.set('Row150', { y: 400 });
  await expectColors(game, { 'first again': [0, 0, BLUE], 'moved into sight': [0, 400, RED] });
});

test('a colour mask overlays three colours, and follows its material', async () => {
  const game = await openPreview(`${FIXTURES}uniform`);
  await expectColors(game, {
    color1: [-100, 100, '#800000'],
    color2: [100, 100, '#808000'],
    color3: [-100, -100, '#008080'],
    uncovered: [100, -100, '#404040'],
  });
  await (await game.node('Shirt')).evaluate((node) => {
    const { material } = node.components[0] as Sprite;
    // Sets the property on the material itself and not on the sprite. The first area must then
    // take the colour of the third, '#008080', with no other change to the node.
    material.setProperty('color1', material.getProperty('color3') as Color);
  });
  await expectColors(game, { changed: [-100, 100, '#008080'] });
});

test('Greek and Polish letters come from our own fonts and fill the width that was measured', async () => {
  const game = await openPreview(`${FIXTURES}text`, { pixelRatio: 2 });
  // Collects where the ink of each text lies. Five different patterns are expected at the end, so
  // two texts that look alike bring the count below 5.
  const seen = new Set<string>();
  // Missing letters would all be one box; dropped accents would make a pair alike.
  for (const text of ['ZOLC', 'ŻÓŁĆ', 'ΓΚΟΛ', 'ΓΚΌΛ', 'ΩΨΞΔ']) {
    await setText(game, 'Text', text);
    const screen = await game.screenshot();
    const ink = screen.areaOf('#ffff00');
    const width = await (await game.node('Text')).evaluate((node) => node.width);
    // The width that the layout measured must match the painted ink. A fallback font with other
    // letter widths would move them apart.
    expect(Math.abs(width - ink.width), text).toBeLessThan(35);
    // x is the left edge, so adding half the width gives the middle of the ink, which has to be
    // near 0.
    expect(Math.abs(ink.x + ink.width / 2), text).toBeLessThan(12);
    expect(width, `${text} is condensed`).toBeLessThan(480);
    seen.add(JSON.stringify(screen.placesOf('#ffff00')));
  }
  expect(seen.size).toBe(5);
});

test('text has its colours, outline, an even shadow below and an underline', async () => {
  const screen = await (await openPreview(`${FIXTURES}styledText`)).screenshot();
  const [letter, outline, shadow] = [RED, BLUE, '#777777'].map((color) => screen.areaOf(color));
  // y grows upward and belongs to the lower edge of an area. The outline reaches about 20 below
  // the letters, and the shadow about 60 below the outline.
  expect(Math.abs(letter.y - outline.y - 20)).toBeLessThan(6);
  expect(Math.abs(outline.y - shadow.y - 60)).toBeLessThan(6);
  const [plain, underlined] = ['#ff00ff', GREEN].map((color) => screen.areaOf(color));
  // The underlined part stands to the right of the plain one, so the next line compares two
  // separate pieces. The underline makes its area reach more than 30 further down.
  expect(underlined.x).toBeGreaterThan(plain.x + plain.width);
  expect(plain.y - underlined.y).toBeGreaterThan(30);
});

test('text is painted only once in sight, stays sharp when enlarged, and is freed with its node', async () => {
  const game = await openPreview(`${FIXTURES}text`);
  // Draws some frames before it counts, so that textures made or freed by the last change are
  // already in the number. The filter drops empty places in the list.
  const textureCount = async () => {
    await game.frames();
    return game.page.evaluate(() => {
      const { pixi } = window.engine.renderer;
      return pixi.texture.managedTextures.filter(Boolean).length;
    });
  };
  const atFirst = await textureCount();
  await game.set('Far', { y: 0, scale: 8 });
  // One texture more shows that the text had none of its own until it came into sight.
  expect(await textureCount()).toBe(atFirst + 1);

  const screen = await game.screenshot();
  const { x } = screen.areaOf('#ff00ff');
  // Looks just left of the first stem. A small picture of the text stretched 8 times would smear
  // its colour into this point.
  expect(screen.colorAt(x - 12, 300, BLACK), 'three pixels beside the stem').toBe(BLACK);

  await (await game.node('Far')).evaluate((node) => node.destroy());
  expect(await textureCount()).toBe(atFirst);
});

test('a text stays whole while others use up the sheet that they share', async () => {
  const game = await openPreview(`${FIXTURES}text`);
  const before = (await game.screenshot()).areaOf('#ffff00');
  await (await game.node('Far')).evaluate((far) => {
    const { engine } = window;
    const { gl } = engine.renderer;
    const parent = far.parent;
    // Drops what would be painted while the engine still goes through its work, which makes the
    // 200 frames below cheap.
    gl.enable(gl.RASTERIZER_DISCARD);
    Object.assign(far.components[0], { string: 'HHHHHHHHHHHHHHHHHHHH' });
    far.y = 600;
    // Each time that it comes back, it takes a new cell.
    for (let time = 0; time < 100; time++) {
      parent?.addChild(far);
      engine.frame();
      far.removeFromParent();
      // A frame is needed both with the text and without it: the first makes it take a cell, the
      // second lets the engine see that it has gone.
      engine.frame();
    }
    gl.disable(gl.RASTERIZER_DISCARD);
    // The discarded frames have left nothing on the screen, so a new picture is asked for once
    // painting is possible again.
    engine.requestRender();
  });
  // The other text must keep exactly the same area, which it would lose if its part of the sheet
  // were given away.
  expect((await game.screenshot()).areaOf('#ffff00')).toEqual(before);
});

test('a pass is drawn under the 2D layer, whatever state it leaves', async () => {
  const game = await openPreview(`${FIXTURES}everything`);
  await (await game.node('Canvas')).evaluate((canvas) => {
    const { gl, passes } = window.engine.renderer;
    // Clears the way at the probed point: with the canvas's second component off and its first
    // grandchild hidden, the pass can be seen there.
    canvas.components[1].enabled = canvas.children[0].children[0].active = false;
    passes.push({
      prepare: () => true,
      render() {
        gl.clearColor(0, 1, 0, 1);
        gl.clear(gl.COLOR_BUFFER_BIT);
        // The pass ends with no program, a viewport of one pixel and culling switched on. The 2D
        // layer has to set its own state after it, or the masked node would be missing from the
        // picture.
        gl.useProgram(null);
        gl.viewport(0, 0, 1, 1);
        gl.enable(gl.CULL_FACE);
      },
    });
  });
  await expectColors(game, { pass: [190, 190, GREEN], 'masked node': [0, 0, RED] });
});
