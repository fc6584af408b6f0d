import type { SpriteFrame } from '../assets/SpriteFrame';
import type { Color } from '../math/Color';
import type { Rect, Size } from '../math/geometry';
import type { Font } from './Font';

export interface TextStyle {
  readonly font: Font;
  /** Without one, the letters have the node's colour. */
  readonly color?: Color;
  readonly underline: boolean;
}

/** A stretch of one line in one style. It is drawn from `x` rightward, standing on the baseline `y`. */
export interface TextRun extends TextStyle {
  readonly text: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
}

export interface PictureRun extends Rect {
  readonly frame: SpriteFrame;
}

/**
 * A text with nothing left to decide. Places are in design units from the upper left corner of the node's box,
 * y downward as on a canvas. A changed text has a new layout, so a renderer may compare them by identity.
 */
export interface TextLayout extends Size {
  readonly runs: readonly TextRun[];
  readonly pictures: readonly PictureRun[];
  /** Reaches `width` beyond the letters' edges. */
  readonly outline?: { readonly color: Color; readonly width: number };
  /** An unblurred copy of letters and outline, `offset` further down. */
  readonly shadow?: { readonly color: Color; readonly offset: number };
  /** Nothing is drawn outside the box. */
  readonly clip: boolean;
}
