/*
 * Builds the geometry of sprite frames in boxes of various sizes and compares where each vertical
 * edge lies with the texel it shows. Expected strings are lists of `x:texel`, from which repeats
 * are dropped.
 */
import { expect, test } from 'vitest';
import { type FrameLayout, SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture } from '#engine/assets/Texture';
import { type SpriteShape, spriteGeometry, WHOLE_PICTURE } from '#engine/renderer/spriteGeometry';

const square = (x: number, y: number, side: number) => ({ x, y, width: side, height: side });
const insets = { top: 10, right: 10, bottom: 10, left: 10 };

// Pictures of 40 by 40 units, at two texels a unit.
const WHOLE: FrameLayout = { region: square(100, 0, 80), size: square(0, 0, 40), trimmed: square(0, 0, 40), insets };
/**
 * The pixels fill 20 of the 40 units, with 10 empty on either side.
 */
const TRIMMED: FrameLayout = { ...WHOLE, region: square(100, 0, 40), trimmed: square(10, 0, 20) };
/**
 * The pixels hang over the picture's size by 5 units on each side.
 */
const SHADOWED: FrameLayout = { ...WHOLE, region: square(100, 0, 100), trimmed: square(-5, -5, 50) };

function build(layout: FrameLayout, width: number, height: number, shape: Partial<SpriteShape>) {
  const frame = new SpriteFrame(new Texture({ width: 1000, height: 1000 }), layout);
  return spriteGeometry(frame, { x: 0, y: 0, width, height }, { ...WHOLE_PICTURE, ...shape });
}

const round = (value: number) => Math.round(value * 100) / 100 + 0;

// In a box of double size the trimmed pixels run from 10 · 2 = 20 to 30 · 2 = 60. Corners of 10
// and 10 in a width of 10 are halved to 5. The second tile has 10 units left and so ends at texel
// 100 + 20 = 120.
test.each<[string, FrameLayout, number, number, Partial<SpriteShape>, string]>([
  ['empty edges keep their share', TRIMMED, 80, 80, {}, '20:100 60:140'],
  ['trimmed, the pixels fill the box', TRIMMED, 80, 80, { trim: true }, '0:100 80:140'],
  ['slices keep their corners', WHOLE, 100, 100, { type: 'sliced' }, '0:100 10:120 90:160 100:180'],
  ['corners shrink in a narrow box', WHOLE, 10, 100, { type: 'sliced' }, '0:100 5:120 5:160 10:180'],
  ['corners stay round in a low box', WHOLE, 100, 10, { type: 'sliced' }, '0:100 5:120 95:160 100:180'],
  ['a shadow hangs over unstretched', SHADOWED, 100, 100, { type: 'sliced' }, '-5:100 10:130 90:170 105:200'],
  ['the last tile is cut', WHOLE, 50, 40, { type: 'tiled' }, '0:100 40:180 40:100 50:120'],
  ['a box without width is nothing', WHOLE, 0, 80, { type: 'sliced' }, ''],
])('%s', (_, layout, width, height, shape, expected) => {
  const { positions, uvs } = build(layout, width, height, shape);
  // Both arrays alternate x and y, so even indexes are horizontal. The texture is 1000 wide, which
  // turns u into texels.
  const texelByX = positions.flatMap((x, index) => (index % 2 ? [] : `${round(x)}:${round(uvs[index] * 1000)}`));
  expect([...new Set(texelByX)].join(' ')).toBe(expected);
});
