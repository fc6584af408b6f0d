import { watchFields } from '../core/watchFields';
import { lettersIn } from './breakLines';
import type { Span } from './Span';
import { TextBlock } from './TextBlock';
import { type FittedText, TextComponent } from './TextComponent';
import type { TextStyle } from './TextLayout';

/**
 * - none: the node takes the text's size.
 * - shrink: the node keeps its size, and the text gets smaller until it fits.
 * - wrap: the node keeps its width and takes the height of the wrapped text.
 * - clamp: the node keeps its size, and what does not fit is cut off.
 */
export type Overflow = 'none' | 'shrink' | 'wrap' | 'clamp';

const SHRINK_STEPS = 7;
const ELLIPSIS = '…';

/** Plain text in the node's colour. Markup in it is shown as it stands. */
export class Label extends TextComponent {
  overflow: Overflow = 'none';
  /** Shrunk text gets no smaller than this: it loses its end to an ellipsis instead. */
  minFontSize = 0;

  static {
    watchFields(Label, ['overflow', 'minFontSize'], (label) => label.refresh());
  }

  protected fit(style: TextStyle): FittedText {
    const spans = [{ text: this.string, style }];
    const { node } = this;
    switch (this.overflow) {
      case 'none': {
        const block = new TextBlock(spans, this);
        return { block, box: block };
      }
      case 'wrap': {
        const block = new TextBlock(spans, this, node.width);
        return { block, box: { width: node.width, height: block.height } };
      }
      case 'clamp':
        return { block: new TextBlock(spans, this, node.width), box: node, clip: true };
      case 'shrink':
        return this.minFontSize > 0 ? this.abridge(style) : this.shrink(spans);
    }
  }

  private abridge(style: TextStyle): FittedText {
    const shrink = (text: string) => this.shrink([{ text, style }]);
    // In a box that is too low for that size, no cut would help.
    const least = Math.min(this.minFontSize / this.fontSize, shrink(ELLIPSIS).scale);
    const letters = lettersIn(this.string);
    let fitted = shrink(this.string);
    while (fitted.scale < least && letters.pop()) fitted = shrink(letters.join('').trimEnd() + ELLIPSIS);
    return fitted;
  }

  /** Smaller letters mean longer lines and so other breaks: the largest that fit are found by halving. */
  private shrink(spans: readonly Span[]): FittedText & { scale: number } {
    const box = this.node;
    let block = new TextBlock(spans, this);
    let scale = block.scaleToFit(box);
    let tooLarge = 1;
    for (let step = 0; scale < tooLarge && step < SHRINK_STEPS; step++) {
      const tried = step === 0 ? 1 : (scale + tooLarge) / 2;
      const wrapped = new TextBlock(spans, this, box.width / tried, false);
      const reached = wrapped.scaleToFit(box);
      if (reached < tried) tooLarge = tried;
      if (reached > scale) [block, scale] = [wrapped, reached];
    }
    return { block, box, scale };
  }
}
