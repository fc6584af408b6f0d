import { expect, test } from 'vitest';
import { type FrameLayout, SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture } from '#engine/assets/Texture';
import { type SpriteShape, spriteGeometry } from '#engine/renderer/spriteGeometry';

const square = (x: number, y: number, side: number) => ({ x, y, width: side, height: side });
const insets = { top: 10, right: 10, bottom: 10, left: 10 };

// Pictures of 40 by 40 units, at two texels a unit.
const WHOLE: FrameLayout = { region: square(100, 0, 80), size: square(0, 0, 40), trimmed: square(0, 0, 40), insets };
const TRIMMED: FrameLayout = { ...WHOLE, region: square(100, 0, 40), trimmed: square(10, 0, 20) };
const SHADOWED: FrameLayout = { ...WHOLE, region: square(100, 0, 100), trimmed: square(-5, -5, 50) };

function build(layout: FrameLayout, width: number, height: number, shape: Partial<SpriteShape>) {
  const frame = new SpriteFrame(new Texture({ width: 1000, height: 1000 }), layout);
  const defaults: SpriteShape = { type: 'simple', trim: false, fillType: 'horizontal', fillStart: 0, fillRange: 1 };
  return spriteGeometry(frame, { x: 0, y: 0, width, height }, { ...defaults, ...shape });
}

const round = (value: number) => Math.round(value * 100) / 100 + 0;

test.each<[string, FrameLayout, number, number, Partial<SpriteShape>, string]>([
  ['empty edges keep their share', TRIMMED, 80, 80, {}, '20:100 60:140'],
  ['trimmed, the pixels fill the box', TRIMMED, 80, 80, { trim: true }, '0:100 80:140'],
  ['slices keep their corners', WHOLE, 100, 100, { type: 'sliced' }, '0:100 10:120 90:160 100:180'],
  ['corners shrink in a narrow box', WHOLE, 10, 100, { type: 'sliced' }, '0:100 5:120 5:160 10:180'],
  ['corners stay round in a low box', WHOLE, 100, 10, { type: 'sliced' }, '0:100 5:120 95:160 100:180'],
  ['a shadow hangs over unstretched', SHADOWED, 100, 100, { type: 'sliced' }, '-5:100 10:130 90:170 105:200'],
  ['the last tile is cut', WHOLE, 50, 40, { type: 'tiled' }, '0:100 40:180 40:100 50:120'],
  ['a fill is cut, not squeezed', WHOLE, 80, 80, { type: 'filled', fillRange: 0.25 }, '0:100 20:120'],
  ['a fill runs backwards', WHOLE, 80, 80, { type: 'filled', fillStart: 1, fillRange: -0.25 }, '60:160 80:180'],
  ['an empty fill is nothing', WHOLE, 80, 80, { type: 'filled', fillRange: 0 }, ''],
  ['a box without width is nothing', WHOLE, 0, 80, { type: 'sliced' }, ''],
])('%s', (_, layout, width, height, shape, expected) => {
  const { positions, uvs } = build(layout, width, height, shape);
  const texelByX = positions.flatMap((x, index) => (index % 2 ? [] : `${round(x)}:${round(uvs[index] * 1000)}`));
  expect([...new Set(texelByX)].join(' ')).toBe(expected);
});

test.each<[Partial<SpriteShape>, string]>([
  [{ fillType: 'vertical', fillRange: 0.25 }, '0,10 80,10 80,0 0,0'],
  [{ fillType: 'radial', fillRange: 0.5 }, '40,20 80,20 80,40 0,40 0,20'],
  [{ fillType: 'radial', fillStart: 0.25, fillRange: -0.5 }, '40,20 40,0 80,0 80,40 40,40'],
])('the outline of %o', (shape, expected) => {
  const { positions } = build(WHOLE, 80, 40, { type: 'filled', ...shape });
  const points = positions.flatMap((x, index) => (index % 2 ? [] : `${round(x)},${round(positions[index + 1])}`));
  expect(points.join(' ')).toBe(expected);
});
