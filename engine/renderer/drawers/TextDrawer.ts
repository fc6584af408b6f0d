import { Bounds, CanvasSource, Container, Matrix, type Rectangle, Sprite, Texture } from 'pixi.js';
import { createTextContext } from '../../browser/canvasText';
import { engine } from '../../core/Engine';
import { Color } from '../../math/Color';
import type { Rect } from '../../math/geometry';
import type { TextComponent } from '../../text/TextComponent';
import type { TextLayout } from '../../text/TextLayout';
import { inkBox, paintText } from '../paintText';
import type { Drawer } from './Drawer';

const LONGEST_SIDE = 4096;
/** Text is stretched this far before it is painted at twice the density, so a bouncing button paints nothing. */
const MOST_STRETCH = 1.3;

const toScreen = new Matrix();
const onScreen = new Bounds();

/**
 * Paints a text into a texture of its own, one texel to a pixel of the screen. Painting waits until the text is
 * on the screen: of a long list, only the rows that were scrolled to cost anything.
 */
export class TextDrawer implements Drawer {
  readonly view = new Container();
  private readonly sprite = new Sprite({ roundPixels: true, visible: false });
  private context: CanvasRenderingContext2D | undefined;
  private layout: TextLayout | undefined;
  private ink: Rect | undefined;
  private color = Color.WHITE;
  /** Texels per design unit of what is painted; 0 when that is out of date. */
  private density = 0;

  constructor(private readonly text: TextComponent) {
    this.view.addChild(this.sprite);
    this.view.onRender = ({ screen }) => this.prepare(screen);
  }

  update(): void {
    const { layout } = this.text;
    const { box, color } = this.text.node;
    // The view's space is the layout's: from the upper left corner, y downward.
    this.view.position.set(box.x, box.y + box.height);
    this.view.scale.y = -1;
    this.view.alpha = color.a / 255;
    if (layout === this.layout && color.rgb === this.color.rgb) return;
    this.layout = layout;
    this.color = color;
    this.ink = inkBox(layout);
    this.density = 0;
  }

  destroy(): void {
    const { texture } = this.sprite;
    this.view.destroy({ children: true });
    if (!this.context) return;
    texture.destroy(true);
    // Some browsers count a canvas against a limit until it is collected.
    this.context.canvas.width = 0;
  }

  private prepare(screen: Rectangle): void {
    const { layout, ink, sprite } = this;
    this.view.getGlobalTransform(toScreen);
    sprite.visible = ink !== undefined && isInSight(ink, screen);
    if (!layout || !ink || !sprite.visible) return;
    const screenDensity = screen.width / engine.view.visibleSize.width;
    const zoom = Math.max(Math.hypot(toScreen.a, toScreen.b), Math.hypot(toScreen.c, toScreen.d)) / screenDensity;
    const doublings = Math.max(Math.ceil(Math.log2(zoom / MOST_STRETCH)), 0);
    const density = Math.min(screenDensity * 2 ** doublings, (LONGEST_SIDE - 2) / Math.max(ink.width, ink.height));
    if (density !== this.density) this.paint(layout, ink, density);
  }

  private paint(layout: TextLayout, ink: Rect, density: number): void {
    const { sprite } = this;
    const context = this.context ?? this.createCanvas();
    const [left, top] = [Math.floor(ink.x * density), Math.floor(ink.y * density)];
    const width = Math.max(Math.ceil((ink.x + ink.width) * density) - left, 1);
    const height = Math.max(Math.ceil((ink.y + ink.height) * density) - top, 1);
    // Setting a canvas's size clears it, and its state.
    Object.assign(context.canvas, { width, height });
    context.setTransform(density, 0, 0, density, -left, -top);
    paintText(context, layout, this.color);
    const { source } = sprite.texture;
    // The number of mipmaps is fixed at the first upload, and must suit the size.
    if (source.width !== width || source.height !== height) source.unload();
    source.update();
    sprite.position.set(left / density, top / density);
    sprite.scale.set(1 / density);
    this.density = density;
  }

  private createCanvas(): CanvasRenderingContext2D {
    this.context = createTextContext();
    const source = new CanvasSource({ resource: this.context.canvas, autoGenerateMipmaps: true });
    source.autoGarbageCollect = true;
    this.sprite.texture = new Texture({ source, dynamic: true });
    return this.context;
  }
}

function isInSight({ x, y, width, height }: Rect, screen: Rectangle): boolean {
  onScreen.clear().addFrame(x, y, x + width, y + height, toScreen);
  return onScreen.maxX > 0 && onScreen.maxY > 0 && onScreen.minX < screen.width && onScreen.minY < screen.height;
}
