import { Bounds, type Matrix } from 'pixi.js';
import { engine } from '../../core/Engine';
import { Color } from '../../math/Color';
import type { Rect } from '../../math/geometry';
import type { TextComponent } from '../../text/TextComponent';
import type { TextLayout } from '../../text/TextLayout';
import { FrameMesh } from '../FrameMesh';
import { Style } from '../FrameShader';
import { inkBox } from '../paintText';
import { TextCanvas } from '../TextCanvas';
import { TextSheet } from '../TextSheet';
import type { Drawer } from './Drawer';

const LONGEST_SIDE = 4096;
/** Text is stretched this far before it is painted at twice the density, so a bouncing button paints nothing. */
const MOST_STRETCH = 1.3;
/** Shown smaller than this, a text needs mipmaps. */
const LEAST_SHARP_SCALE = 0.55;
/** In frames. A screen with more text than the sheet holds must not wipe it for every picture. */
const SHORTEST_SHEET_LIFE = 120;
/** PixiJS's bits for a container that nothing around it hides. */
const DISPLAYED = 0b111;

const inWorld = new Bounds();
const sheet = new TextSheet();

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
 * Paints a text with one texel to a pixel of the screen. Painting waits until the text is
 * on the screen: of a long list, only the rows that were scrolled to cost anything.
 */
export class TextDrawer implements Drawer {
  /** Those that have changed or moved since the last picture. */
  private static readonly due = new Set<TextDrawer>();
  private static readonly all = new Set<TextDrawer>();
  private static lastWipe = 0;

  readonly view = new TextMesh(() => TextDrawer.due.add(this));
  private canvas: TextCanvas | undefined;
  private layout: TextLayout | undefined;
  private ink: Rect | undefined;
  private color = Color.WHITE;
  /** Texels per design unit of what is painted; 0 when that is out of date. */
  private density = 0;

  constructor(private readonly text: TextComponent) {
    TextDrawer.all.add(this);
  }

  /** Before a picture, once everything has its place. @param screenDensity pixels per design unit */
  static paintDue(screenDensity: number): void {
    if (sheet.isFull && engine.frameCount >= TextDrawer.lastWipe + SHORTEST_SHEET_LIFE) {
      TextDrawer.lastWipe = engine.frameCount;
      sheet.wipe();
      for (const drawer of TextDrawer.all) TextDrawer.due.add(drawer);
    }
    for (const drawer of TextDrawer.due) {
      TextDrawer.due.delete(drawer);
      drawer.prepare(screenDensity);
    }
    sheet.flush();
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
    TextDrawer.all.delete(this);
    TextDrawer.due.delete(this);
    this.view.destroy();
    this.canvas?.destroy();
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
    this.canvas ??= new TextCanvas(sheet);
    if (density !== this.density) this.canvas.paint(layout, this.color, ink, density);
    this.density = density;
    const { texture, area } = this.canvas.picture((zoom * screenDensity) / density < LEAST_SHARP_SCALE);
    view.showTexture(texture, this.canvas.box, area);
  }
}

function isInSight({ x, y, width, height }: Rect, toWorld: Matrix): boolean {
  const screen = engine.view.visibleSize;
  inWorld.clear().addFrame(x, y, x + width, y + height, toWorld);
  return inWorld.maxX > 0 && inWorld.maxY > 0 && inWorld.minX < screen.width && inWorld.minY < screen.height;
}
