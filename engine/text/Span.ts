import type { SpriteFrame } from '../assets/SpriteFrame';
import type { TextStyle } from './TextLayout';

/** Text in one style, or a picture that stands in the line like a letter; its text is then empty. */
export interface Span {
  readonly text: string;
  readonly style: TextStyle;
  readonly picture?: SpriteFrame;
}
