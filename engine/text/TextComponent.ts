import { Component } from '../core/Component';
import { NodeEventType } from '../core/events';
import { watchFields } from '../core/watchFields';
import { Color } from '../math/Color';
import type { Size } from '../math/geometry';
import { defaultFont, type Font } from './Font';
import type { HorizontalAlign, TextBlock, VerticalAlign } from './TextBlock';
import type { TextLayout, TextStyle } from './TextLayout';

export interface FittedText {
  readonly block: TextBlock;
  /** The size that the node takes. */
  readonly box: Size;
  readonly scale?: number;
  readonly clip?: boolean;
}

/**
 * What labels and rich texts share, and all that a renderer needs of either: `layout`.
 * A text that is shown follows every change at once; a hidden one catches up when shown, or on `layoutNow`.
 */
export abstract class TextComponent extends Component {
  string = '';
  fontSize = 40;
  fontWeight = 700;
  /** 0: as the font size asks. */
  lineHeight = 0;
  letterSpacing = 0;
  horizontalAlign: HorizontalAlign = 'center';
  verticalAlign: VerticalAlign = 'center';
  outlineWidth = 0;
  outlineColor = Color.BLACK;
  /** How far the hard shadow falls; 0 for none. */
  shadowOffset = 0;
  shadowColor = Color.BLACK.withAlpha(102);

  private current: TextLayout | undefined;
  private shown = false;

  static {
    const refresh = (text: TextComponent) => text.refresh();
    watchFields(TextComponent, ['fontSize', 'fontWeight', 'lineHeight', 'letterSpacing'], refresh);
    watchFields(TextComponent, ['horizontalAlign', 'verticalAlign'], refresh);
    watchFields(TextComponent, ['outlineWidth', 'outlineColor', 'shadowOffset', 'shadowColor'], refresh);
    watchFields(TextComponent, ['string'], (text) => {
      text.refresh();
      text.node.emit(NodeEventType.STRING_UPDATE);
    });
  }

  get font(): Font {
    const { fontSize: size, fontWeight: weight, letterSpacing } = this;
    return { family: defaultFont.family, size, weight, letterSpacing };
  }

  get layout(): TextLayout {
    return this.layoutNow();
  }

  /** Brings the runs and the node's size up to date. */
  layoutNow(): TextLayout {
    const { current, node } = this;
    if (current?.width === node.width && current.height === node.height) return current;
    const layout = this.compose();
    this.current = layout;
    this.redraw();
    node.setContentSize(layout.width, layout.height);
    return this.current ?? layout;
  }

  protected abstract fit(style: TextStyle): FittedText;

  protected override onEnable(): void {
    this.shown = true;
    this.node.on(NodeEventType.SIZE_CHANGED, this.layoutNow, this);
    this.layoutNow();
  }

  protected override onDisable(): void {
    this.shown = false;
    this.node.offOwner(this);
  }

  protected refresh(): void {
    this.current = undefined;
    if (this.shown) this.layoutNow();
  }

  private compose(): TextLayout {
    const { font, outlineWidth, shadowOffset } = this;
    const { block, box, scale = 1, clip = false } = this.fit({ font, underline: false });
    return {
      ...block.place(box, this.horizontalAlign, this.verticalAlign, scale),
      width: box.width,
      height: box.height,
      outline: outlineWidth > 0 ? { color: this.outlineColor, width: outlineWidth * scale } : undefined,
      shadow: shadowOffset !== 0 ? { color: this.shadowColor, offset: shadowOffset * scale } : undefined,
      clip,
    };
  }
}
