import type { Color } from '../math/Color';
import type { Point, Size } from '../math/geometry';
import type { Font } from './Font';
import type { HorizontalAlign } from './TextBlock';

export type InputMode = 'line' | 'multiline' | 'numeric';

export interface TextFieldRequest {
  readonly mode: InputMode;
  readonly value: string;
  /** 0 for no limit. */
  readonly maxLength: number;
  /** What a screen reader calls the field. */
  readonly name: string;
  /** In design units, like the line height, which is 0 when it follows the font. */
  readonly font: Font;
  readonly lineHeight: number;
  readonly color: Color;
  readonly align: HorizontalAlign;
  onInput(value: string): void;
  /** The return key, in a field of one line. */
  onReturn(): void;
  /** The player has left the field. */
  onLeave(): void;
}

/** An open field. Once closed, it calls back no more. */
export interface TextField {
  setValue(value: string): void;
  /**
   * @param corner the upper left one, in frame pixels
   * @param size in design units, each of which takes `scale` frame pixels
   */
  place(corner: Point, size: Size, scale: number): void;
  close(): void;
}

/** The device's own text fields, with their keyboard, caret, clipboard and suggestions. */
export interface TextInput {
  /** The field takes the focus, from another one if need be. */
  open(request: TextFieldRequest): TextField;
}
