import { Bounds, CanvasSource, type Matrix, Texture } from 'pixi.js';
import { createTextContext } from '../../browser/canvasText';
import { engine } from '../../core/Engine';
import { Color } from '../../math/Color';
import type { Rect } from '../../math/geometry';
import type { TextComponent } from '../../text/TextComponent';
import type { TextLayout } from '../../text/TextLayout';
import { FrameMesh } from '../FrameMesh';
import { Style } from '../FrameShader';
import { inkBox, paintText } from '../paintText';
import type { Drawer } from './Drawer';

const LONGEST_SIDE = 4096;
/** Text is stretched this far before it is painted at twice the density, so a bouncing button paints nothing. */
const MOST_STRETCH = 1.3;
/** PixiJS's bits for a container that nothing around it hides. */
const DISPLAYED = 0b111;

const inWorld = new Bounds();

/** Its space is the layout's: from the upper left corner, y downward. */
class TextMesh extends FrameMesh {
  constructor(private readonly onPlaced: () => void) {
    super();
    this.scale.y = -1;
    this.setStyle(Style.ON_PIXELS, true);
  }

  /** PixiJS calls it whenever the mesh or anything around it has moved or faded. */
  override updateLocalTransform(): void {
    super.updateLocalTransform();
    this.onPlaced();
  }
}

/**
 * Paints a text into a texture of its own, one texel to a pixel of the screen. Painting waits until the text is
 * on the screen: of a long list, only the rows that were scrolled to cost anything.
 */
export class TextDrawer implements Drawer {
  /** Those that have changed or moved since the last picture. */
  private static readonly due = new Set<TextDrawer>();

  readonly view = new TextMesh(() => TextDrawer.due.add(this));
  private canvas: { context: CanvasRenderingContext2D; texture: Texture } | undefined;
  private layout: TextLayout | undefined;
  private ink: Rect | undefined;
  private color = Color.WHITE;
  /** Texels per design unit of what is painted; 0 when that is out of date. */
  private density = 0;
  /** Where what is painted lies in the layout. */
  private painted: Rect | undefined;

  constructor(private readonly text: TextComponent) {}

  /** Before a picture, once everything has its place. @param screenDensity pixels per design unit */
  static paintDue(screenDensity: number): void {
    for (const drawer of TextDrawer.due) {
      TextDrawer.due.delete(drawer);
      drawer.prepare(screenDensity);
    }
  }

  update(): void {
    const { layout } = this.text;
    const { box, color } = this.text.node;
    this.view.position.set(box.x, box.y + box.height);
    this.view.alpha = color.a / 255;
    if (layout === this.layout && color.rgb === this.color.rgb) return;
    this.layout = layout;
    this.color = color;
    this.ink = inkBox(layout);
    this.density = 0;
    TextDrawer.due.add(this);
  }

  destroy(): void {
    TextDrawer.due.delete(this);
    this.view.destroy();
    if (!this.canvas) return;
    this.canvas.texture.destroy(true);
    // Some browsers count a canvas against a limit until it is collected.
    this.canvas.context.canvas.width = 0;
  }

  private prepare(screenDensity: number): void {
    const { layout, ink, view } = this;
    if (!view.parentRenderGroup || view.globalDisplayStatus !== DISPLAYED) return;
    if (!layout || !ink || !isInSight(ink, view.groupTransform)) {
      view.clear();
      return;
    }
    const { a, b, c, d } = view.groupTransform;
    const zoom = Math.sqrt(Math.max(a * a + b * b, c * c + d * d));
    const doublings = Math.max(Math.ceil(Math.log2(zoom / MOST_STRETCH)), 0);
    const density = Math.min(screenDensity * 2 ** doublings, (LONGEST_SIDE - 2) / Math.max(ink.width, ink.height));
    if (density === this.density && view.batched) return;
    if (density !== this.density) this.paint(layout, ink, density);
    if (this.canvas && this.painted) view.showTexture(this.canvas.texture, this.painted);
  }

  private paint(layout: TextLayout, ink: Rect, density: number): void {
    this.canvas ??= createCanvas();
    const { context, texture } = this.canvas;
    const [left, top] = [Math.floor(ink.x * density), Math.floor(ink.y * density)];
    const width = Math.max(Math.ceil((ink.x + ink.width) * density) - left, 1);
    const height = Math.max(Math.ceil((ink.y + ink.height) * density) - top, 1);
    // Setting a canvas's size clears it, and its state.
    Object.assign(context.canvas, { width, height });
    context.setTransform(density, 0, 0, density, -left, -top);
    paintText(context, layout, this.color);
    const { source } = texture;
    // The number of mipmaps is fixed at the first upload, and must suit the size.
    if (source.width !== width || source.height !== height) source.unload();
    source.update();
    this.painted = { x: left / density, y: top / density, width: width / density, height: height / density };
    this.density = density;
  }
}

function createCanvas() {
  const context = createTextContext();
  const source = new CanvasSource({ resource: context.canvas, autoGenerateMipmaps: true });
  source.autoGarbageCollect = true;
  return { context, texture: new Texture({ source }) };
}

function isInSight({ x, y, width, height }: Rect, toWorld: Matrix): boolean {
  const screen = engine.view.visibleSize;
  inWorld.clear().addFrame(x, y, x + width, y + height, toWorld);
  return inWorld.maxX > 0 && inWorld.maxY > 0 && inWorld.minX < screen.width && inWorld.minY < screen.height;
}
