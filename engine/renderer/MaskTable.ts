import { Bounds, BufferImageSource, Matrix } from 'pixi.js';
import type { Mask } from '../2d/Mask';
import type { Rect } from '../math/geometry';
import type { MaskedLayer } from './MaskedLayer';
import { Shape } from './maskGlsl';
import { regionArea, WHOLE } from './textures';

const COLUMNS = 4;
const ROW_LENGTH = COLUMNS * 4;
const FEWEST_ROWS = 32;
/** Beyond any screen. */
const FAR = 1e9;

const place = new Matrix();
const bounds = new Bounds();

/**
 * The masks of a picture as a texture, a row each; row 0 stands for no mask. Its columns:
 *
 *     0  the clip rectangle: what the upright rectangles among the mask and those around it leave of the world
 *     1  from the world to x in the mask's box, from 0 to 1; and the `Shape`
 *     2  the same for y, downward; and the row of the next mask around it that has a shape
 *     3  where an image mask's picture lies in its texture
 */
export class MaskTable {
  source = createSource(FEWEST_ROWS);
  private readonly masks: { layer: MaskedLayer; outerRow: number }[] = [];
  private hasChanged = false;

  clear(): void {
    this.masks.length = 0;
  }

  /** Gives the new row. */
  add(layer: MaskedLayer, outerRow: number): number {
    return this.masks.push({ layer, outerRow });
  }

  /** Once PixiJS has put everything in its place. */
  update(): void {
    if (this.masks.length >= this.source.height) {
      this.source.destroy();
      this.source = createSource(2 * this.masks.length);
    }
    this.write(0, 0, -FAR, -FAR, FAR, FAR);
    for (const [index, { layer, outerRow }] of this.masks.entries()) this.writeRow(index + 1, layer, outerRow);
    if (this.hasChanged) this.source.update();
    this.hasChanged = false;
  }

  private writeRow(row: number, { settings, groupTransform }: MaskedLayer, outerRow: number): void {
    const { type, spriteFrame } = settings;
    const { x, y, width, height } = shapeBox(settings);
    place.set(width, 0, 0, -height, x, y + height).prepend(groupTransform);
    const isEmpty = place.a * place.d === place.b * place.c;
    const isUpright = type === 'rect' && place.b === 0 && place.c === 0;
    const outer = this.numbers.subarray(outerRow * ROW_LENGTH);

    if (isEmpty) bounds.set(0, 0, 0, 0);
    else if (isUpright) bounds.clear().addFrame(0, 0, 1, 1, place);
    else bounds.set(-FAR, -FAR, FAR, FAR);
    const { minX, minY, maxX, maxY } = bounds.fitBounds(outer[0], outer[2], outer[1], outer[3]);
    this.write(row, 0, minX, minY, maxX, maxY);

    const shape = isEmpty || isUpright ? Shape.none : Shape[type];
    const { a, b, c, d, tx, ty } = shape === Shape.none ? place.identity() : place.invert();
    this.write(row, 1, a, c, tx, shape);
    this.write(row, 2, b, d, ty, outer[7] === Shape.none ? outer[11] : outerRow);
    this.write(row, 3, ...(spriteFrame ? regionArea(spriteFrame) : WHOLE));
  }

  private get numbers(): Float32Array {
    return this.source.resource as Float32Array;
  }

  private write(row: number, column: number, ...values: number[]): void {
    const { numbers } = this;
    for (let index = 0, at = row * ROW_LENGTH + column * 4; index < 4; index++, at++) {
      this.hasChanged ||= numbers[at] !== Math.fround(values[index]);
      numbers[at] = values[index];
    }
  }
}

const createSource = (rows: number) =>
  new BufferImageSource({
    resource: new Float32Array(rows * ROW_LENGTH),
    width: COLUMNS,
    height: rows,
    scaleMode: 'nearest',
    alphaMode: 'no-premultiply-alpha',
  });

/** Of an image mask, the part of the node's box in which its picture has pixels. */
function shapeBox({ type, spriteFrame, node: { box } }: Mask): Rect {
  if (type !== 'image') return box;
  if (!spriteFrame) return { ...box, width: 0, height: 0 };
  const { size, trimmed } = spriteFrame;
  const [unitX, unitY] = [box.width / size.width, box.height / size.height];
  return {
    x: box.x + trimmed.x * unitX,
    y: box.y + box.height - (trimmed.y + trimmed.height) * unitY,
    width: trimmed.width * unitX,
    height: trimmed.height * unitY,
  };
}
