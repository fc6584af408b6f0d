import type { SpriteAtlas } from '../assets/SpriteAtlas';
import { watchFields } from '../core/watchFields';
import { parseMarkup } from './markup';
import { TextBlock } from './TextBlock';
import { type FittedText, TextComponent } from './TextComponent';
import type { TextStyle } from './TextLayout';

/**
 * Text with `<color=#rrggbb>`, `<b>`, `<u>`, `<size=n>`, `<br/>` and `<img src='name' />`; its node takes its size.
 * Whatever a player has typed goes through `escapeMarkup` first.
 */
export class RichText extends TextComponent {
  /** Lighter than a label, so that bold stands out. */
  override fontWeight = 600;
  /** The node's width, at which lines wrap; 0 for the text's natural width. */
  maxWidth = 0;
  /** Holds the inline pictures. */
  imageAtlas: SpriteAtlas | undefined = undefined;

  static {
    watchFields(RichText, ['maxWidth', 'imageAtlas'], (text) => text.refresh());
  }

  protected fit(style: TextStyle): FittedText {
    const block = new TextBlock(parseMarkup(this.string, style, this.imageAtlas), this, this.maxWidth || undefined);
    return { block, box: { width: this.maxWidth || block.width, height: block.height } };
  }
}
