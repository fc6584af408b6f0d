import type { Color } from '#engine/math/Color';

/** An emblem as it is drawn. */
export interface TeamAvatarViewVO {
  frame: number;
  pattern: number;
  symbol: number;
  /** Background, pattern, symbol. An index outside the palette leaves its slot empty. */
  colors: (Color | undefined)[];
}
