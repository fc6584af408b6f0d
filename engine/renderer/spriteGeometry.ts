import type { Sprite } from '../2d/Sprite';
import type { SpriteFrame } from '../assets/SpriteFrame';
import type { Rect } from '../math/geometry';

/** Triangles in a node's space, with their places in the texture from 0 to 1. */
export interface Triangles {
  readonly positions: number[];
  readonly uvs: number[];
  readonly indices: number[];
}

export type SpriteShape = Pick<Sprite, 'type' | 'trim'>;

export const WHOLE_PICTURE: SpriteShape = { type: 'simple', trim: false };
export const UNIT_BOX: Rect = { x: -0.5, y: -0.5, width: 1, height: 1 };

type Range = readonly [from: number, to: number];

/** Along one axis, counted from the left or the top: this stretch of the box shows that stretch of the picture. */
interface Span {
  readonly box: Range;
  readonly picture: Range;
}

interface Axis {
  /** Of the box. */
  readonly length: number;
  /** Of the whole picture. */
  readonly size: number;
  /** The part of the picture that has pixels. */
  readonly kept: Range;
  readonly insets: Range;
}

export function spriteGeometry(frame: SpriteFrame, box: Rect, shape: SpriteShape): Triangles {
  const { size, trimmed, insets } = frame;
  const across: Axis = {
    length: box.width,
    size: size.width,
    kept: [trimmed.x, trimmed.x + trimmed.width],
    insets: [insets?.left ?? 0, insets?.right ?? 0],
  };
  const down: Axis = {
    length: box.height,
    size: size.height,
    kept: [trimmed.y, trimmed.y + trimmed.height],
    insets: [insets?.top ?? 0, insets?.bottom ?? 0],
  };
  const triangles: Triangles = { positions: [], uvs: [], indices: [] };
  if (!(box.width > 0 && box.height > 0)) return triangles;
  const [columns, rows] = spansOf(across, down, shape);
  for (const row of rows) for (const column of columns) addPart(triangles, frame, box, column, row);
  return triangles;
}

export function quad({ x, y, width, height }: Rect, [u, v, across, down]: readonly number[]): Triangles {
  return {
    positions: [x, y, x + width, y, x + width, y + height, x, y + height],
    uvs: [u, v, u + across, v, u + across, v + down, u, v + down],
    indices: [0, 1, 2, 0, 2, 3],
  };
}

function spansOf(across: Axis, down: Axis, shape: SpriteShape): [columns: Span[], rows: Span[]] {
  if (shape.type === 'tiled') return [tiles(across), tiles(down)];
  if (shape.type === 'sliced') {
    // Corners that do not fit shrink alike in both directions, so that round ones stay round.
    const shrink = Math.min(1, ...[across, down].map(({ length, insets }) => length / (insets[0] + insets[1])));
    return [slices(across, shrink), slices(down, shrink)];
  }
  return [[stretched(across, shape.trim)], [stretched(down, shape.trim)]];
}

function stretched({ length, size, kept }: Axis, trim: boolean): Span {
  return { box: trim ? [0, length] : [(kept[0] * length) / size, (kept[1] * length) / size], picture: kept };
}

function slices({ length, size, kept, insets: [head, tail] }: Axis, shrink: number): Span[] {
  const [first, last] = [Math.min(kept[0], 0), Math.max(kept[1], size)];
  const picture = [first, head, size - tail, last];
  const box = [first * shrink, head * shrink, length - tail * shrink, length + (last - size) * shrink];
  return [0, 1, 2]
    .map((index): Span => ({ box: [box[index], box[index + 1]], picture: [picture[index], picture[index + 1]] }))
    .filter((span) => span.box[1] > span.box[0])
    .flatMap((span) => (span.picture[1] > span.picture[0] ? cut(span, 'picture', kept) : span));
}

function tiles({ length, size, kept }: Axis): Span[] {
  return Array.from({ length: Math.ceil(length / size) }, (_, index) => index * size).flatMap((start) =>
    cut({ box: [start + kept[0], start + kept[1]], picture: kept }, 'box', [0, length]),
  );
}

/** What is left of the span when one of its sides is kept within the limits: the span, a part of it, or none. */
function cut(span: Span, side: keyof Span, limits: Range): Span[] {
  const [start, end] = span[side];
  const from = Math.max((limits[0] - start) / (end - start), 0);
  const to = Math.min((limits[1] - start) / (end - start), 1);
  return to > from ? [{ box: stretchOf(span.box, from, to), picture: stretchOf(span.picture, from, to) }] : [];
}

const along = ([start, end]: Range, share: number): number => start + (end - start) * share;

const stretchOf = (range: Range, from: number, to: number): Range => [along(range, from), along(range, to)];

/** Corners as shares of a span's width and height, from the upper left one on. */
const CORNERS = [
  [0, 0],
  [1, 0],
  [1, 1],
  [0, 1],
] as const;

function addPart(to: Triangles, frame: SpriteFrame, box: Rect, column: Span, row: Span): void {
  const { region, trimmed, texture } = frame;
  const first = to.positions.length / 2;
  for (const [x, y] of CORNERS) {
    to.positions.push(box.x + along(column.box, x), box.y + box.height - along(row.box, y));
    to.uvs.push(
      (region.x + ((along(column.picture, x) - trimmed.x) * region.width) / trimmed.width) / texture.width,
      (region.y + ((along(row.picture, y) - trimmed.y) * region.height) / trimmed.height) / texture.height,
    );
  }
  to.indices.push(first, first + 1, first + 2, first, first + 2, first + 3);
}
