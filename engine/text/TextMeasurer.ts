import type { Font } from './Font';

export interface TextMeasurer {
  /** How far the pen moves for one line of text, blanks and letter spacing included. */
  width(text: string, font: Font): number;
}
