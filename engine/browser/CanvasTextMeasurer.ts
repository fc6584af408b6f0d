import type { Font } from '../text/Font';
import type { TextMeasurer } from '../text/TextMeasurer';
import { createTextContext, useFont } from './canvasText';

export class CanvasTextMeasurer implements TextMeasurer {
  private readonly context = createTextContext();
  private font: Font | undefined;

  width(text: string, font: Font): number {
    // Breaking lines measures word after word in one font, and setting a font is the slow part.
    if (font !== this.font) useFont(this.context, font);
    this.font = font;
    const { width } = this.context.measureText(text);
    // Chromium keeps every text that a canvas has measured until something is drawn on that canvas.
    this.context.clearRect(0, 0, 1, 1);
    return width;
  }
}
