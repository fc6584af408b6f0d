import { ExtensionType, extensions, type GlTexture, Texture, TextureSource } from 'pixi.js';
import type { Rect } from '../math/geometry';

const SIZE = { width: 2048, height: 1024 };
const HIGHEST_CELL = 256;
/** Clear texels between two cells, so that neither bleeds into the other. */
const GUTTER = 1;

/**
 * One texture with copies of many texts' canvases, so that a picture need not bind a texture for each of them.
 * Cells are handed out from shelves and never taken back: a full sheet is wiped, and what still shows moves in again.
 */
export class TextSheet extends TextureSource {
  override uploadMethodId = 'textSheet';
  readonly texture = new Texture({ source: this });
  /** Whether a canvas was turned away for lack of room. */
  isFull = false;
  private readonly cells = new Map<HTMLCanvasElement, Rect>();
  private readonly unsent = new Set<HTMLCanvasElement>();
  /** By height, the shelf that is being filled. */
  private readonly shelves = new Map<number, { x: number; y: number }>();
  private usedHeight = 0;

  constructor() {
    super(SIZE);
  }

  /** Where the canvas's copy lies, in texels; none if there is no room for it. */
  cellOf(canvas: HTMLCanvasElement): Rect | undefined {
    const known = this.cells.get(canvas);
    if (known) return known;
    const cell = this.findRoom(canvas.width, canvas.height);
    if (cell) this.cells.set(canvas, cell);
    this.refresh(canvas);
    return cell;
  }

  /** After the canvas was painted on. */
  refresh(canvas: HTMLCanvasElement): void {
    if (this.cells.has(canvas)) this.unsent.add(canvas);
  }

  /** Before the canvas changes its size or goes. */
  release(canvas: HTMLCanvasElement): void {
    this.cells.delete(canvas);
    this.unsent.delete(canvas);
  }

  wipe(): void {
    for (const collection of [this.cells, this.unsent, this.shelves]) collection.clear();
    this.usedHeight = 0;
    this.isFull = false;
    this.unload();
  }

  flush(): void {
    if (this.unsent.size > 0) this.update();
  }

  /** Called by PixiJS with the texture bound. That is a new one at first, after a wipe and after a context loss. */
  upload(target: GlTexture, gl: WebGL2RenderingContext): void {
    const isNew = target.width !== SIZE.width;
    if (isNew) gl.texStorage2D(gl.TEXTURE_2D, 1, gl.RGBA8, SIZE.width, SIZE.height);
    Object.assign(target, SIZE);
    for (const canvas of isNew ? this.cells.keys() : this.unsent) {
      const cell = this.cells.get(canvas);
      if (cell) gl.texSubImage2D(gl.TEXTURE_2D, 0, cell.x, cell.y, gl.RGBA, gl.UNSIGNED_BYTE, canvas);
    }
    this.unsent.clear();
  }

  private findRoom(width: number, height: number): Rect | undefined {
    if (width > SIZE.width || height > HIGHEST_CELL) return undefined;
    let shelf = this.shelves.get(height);
    if (!shelf || shelf.x + width > SIZE.width) {
      if (this.usedHeight + height > SIZE.height) {
        this.isFull = true;
        return undefined;
      }
      shelf = { x: 0, y: this.usedHeight };
      this.shelves.set(height, shelf);
      this.usedHeight += height + GUTTER;
    }
    const cell = { ...shelf, width, height };
    shelf.x += width + GUTTER;
    return cell;
  }
}

extensions.add({
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'textSheet' },
  id: 'textSheet',
  upload: (sheet: TextSheet, target: GlTexture, gl: WebGL2RenderingContext) => sheet.upload(target, gl),
});
