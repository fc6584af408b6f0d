import type { Font } from '../text/Font';
import type { TextMeasurer } from '../text/TextMeasurer';

/** Every character is half as wide as the font is high, so a test can work widths out in its head. */
export class EvenTextMeasurer implements TextMeasurer {
  width(text: string, { size, letterSpacing }: Font): number {
    return [...text].length * (size / 2 + letterSpacing);
  }
}
