import { CanvasSource, Texture } from 'pixi.js';
import { createTextContext } from '../browser/canvasText';
import type { Color } from '../math/Color';
import type { Rect } from '../math/geometry';
import type { TextLayout } from '../text/TextLayout';
import { paintText } from './paintText';
import type { TextSheet } from './TextSheet';
import type { Area } from './textures';

/** A canvas grows in steps and never shrinks, so that a counter keeps its cell on the sheet. */
const WIDTH_STEP = 32;
const HEIGHT_STEP = 16;

/** One painted text, and its way to the graphics card. */
export class TextCanvas {
  /** Where what is painted lies in the layout. */
  box: Rect = { x: 0, y: 0, width: 0, height: 0 };
  private readonly context = createTextContext();
  private readonly canvas = Object.assign(this.context.canvas, { width: WIDTH_STEP, height: HEIGHT_STEP });
  private texels = { width: 0, height: 0 };
  private ownTexture: Texture | undefined;

  constructor(private readonly sheet: TextSheet) {}

  /** @param density texels per design unit */
  paint(layout: TextLayout, color: Color, ink: Rect, density: number): void {
    const { context, canvas } = this;
    const [left, top] = [Math.floor(ink.x * density), Math.floor(ink.y * density)];
    const width = Math.max(Math.ceil((ink.x + ink.width) * density) - left, 1);
    const height = Math.max(Math.ceil((ink.y + ink.height) * density) - top, 1);
    this.dropOwnTexture();
    if (width > canvas.width || height > canvas.height) this.grow(width, height);
    context.clearRect(0, 0, canvas.width, canvas.height);
    context.save();
    context.beginPath();
    context.rect(0, 0, width, height);
    context.clip();
    context.setTransform(density, 0, 0, density, -left, -top);
    paintText(context, layout, color);
    context.restore();
    this.sheet.refresh(canvas);
    this.texels = { width, height };
    this.box = { x: left / density, y: top / density, width: width / density, height: height / density };
  }

  /** The sheet has no mipmaps. A text that needs them, or finds no room, gets a texture of its own. */
  picture(needsMipmaps: boolean): { texture: Texture; area: Area } {
    const cell = needsMipmaps ? undefined : this.sheet.cellOf(this.canvas);
    if (cell) this.dropOwnTexture();
    else this.ownTexture ??= this.createOwnTexture();
    const texture = this.ownTexture ?? this.sheet.texture;
    const { x, y } = cell ?? { x: 0, y: 0 };
    const { width, height } = texture.source;
    return { texture, area: [x / width, y / height, this.texels.width / width, this.texels.height / height] };
  }

  destroy(): void {
    this.dropOwnTexture();
    this.sheet.release(this.canvas);
    // Some browsers count a canvas against a limit until it is collected.
    this.canvas.width = 0;
  }

  private grow(width: number, height: number): void {
    const { canvas } = this;
    this.sheet.release(canvas);
    canvas.width = Math.max(canvas.width, Math.ceil(width / WIDTH_STEP) * WIDTH_STEP);
    canvas.height = Math.max(canvas.height, Math.ceil(height / HEIGHT_STEP) * HEIGHT_STEP);
  }

  private createOwnTexture(): Texture {
    const source = new CanvasSource({ resource: this.canvas, autoGenerateMipmaps: true, autoGarbageCollect: true });
    return new Texture({ source });
  }

  private dropOwnTexture(): void {
    this.ownTexture?.destroy(true);
    this.ownTexture = undefined;
  }
}
