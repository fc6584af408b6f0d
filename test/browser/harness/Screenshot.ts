import sharp from 'sharp';
import { Color } from '#engine/math/Color';
import { boundsOf, type Point, type Rect } from '#engine/math/geometry';

/** Blending and filtering may round a channel this far. */
const TOLERANCE = 6;

/** The screen's pixels. Places are those of a canvas's children: design units from the middle, y upward. */
export class Screenshot {
  private constructor(
    readonly pixels: Buffer,
    private readonly width: number,
    private readonly height: number,
    private readonly pixelsPerUnit: number,
  ) {}

  static async read(png: Buffer, designWidth: number): Promise<Screenshot> {
    const { data, info } = await sharp(png).removeAlpha().raw().toBuffer({ resolveWithObject: true });
    return new Screenshot(data, info.width, info.height, info.width / designWidth);
  }

  /** "#rrggbb". A colour that is all but the expected one is given as that one, to be compared with it. */
  colorAt(x: number, y: number, expected?: string): string {
    const column = Math.floor(this.width / 2 + x * this.pixelsPerUnit);
    const row = Math.floor(this.height / 2 - y * this.pixelsPerUnit);
    const color = this.pixel(row * this.width + column);
    return expected && isNear(color, Color.fromHex(expected)) ? expected : color.toHex();
  }

  /** The middle of every pixel of the colour. */
  placesOf(color: string): Point[] {
    const { width, height, pixelsPerUnit } = this;
    const wanted = Color.fromHex(color);
    const places: Point[] = [];
    for (let index = 0; index < width * height; index++) {
      if (!isNear(this.pixel(index), wanted)) continue;
      const [column, row] = [(index % width) + 0.5, Math.floor(index / width) + 0.5];
      places.push({ x: (column - width / 2) / pixelsPerUnit, y: (height / 2 - row) / pixelsPerUnit });
    }
    return places;
  }

  areaOf(color: string): Rect {
    return boundsOf(this.placesOf(color));
  }

  private pixel(index: number): Color {
    return new Color(this.pixels[index * 3], this.pixels[index * 3 + 1], this.pixels[index * 3 + 2]);
  }
}

const isNear = (a: Color, b: Color): boolean =>
  Math.max(Math.abs(a.r - b.r), Math.abs(a.g - b.g), Math.abs(a.b - b.b)) <= TOLERANCE;
