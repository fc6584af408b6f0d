/** Whoever the game can show, by the number of his portrait. His flat figure and his 3D one take after the portrait. */

/** As the portraits' artist names them. */
export type Hairstyle =
  | 'frizzle'
  | 'shortWaved'
  | 'dreads01'
  | 'theCaesar'
  | 'theCaesarAndSidePart'
  | 'shortCurly'
  | 'shortRound'
  | 'shaggyMullet'
  | 'bob'
  | 'longButNotTooLong'
  | 'straight02'
  | 'froBand'
  | 'curvy'
  | 'bun';
/**
 * Every member is in use below; a new one must be added here before `person` accepts it.
 */
export type Beard = 'beardLight' | 'beardMedium' | 'moustacheMagnum';

/**
 * Holds colours already looked up, so readers need neither palette.
 */
export interface Person {
  hairstyle: Hairstyle;
  hair: string;
  skin: string;
  /** In metres. */
  height: number;
  /**
   * Left undefined for the clean-shaven.
   */
  beard?: Beard;
}

/**
 * These colours carry a leading hash, unlike the background colour that `face` passes on.
 */
const SKIN = { pale: '#ffdbb4', light: '#edb98a', tanned: '#d08b5b', brown: '#ae5d29', dark: '#7d4a2d' };
const HAIR = {
  black: '#2c1b18',
  brown: '#724133',
  auburn: '#a55728',
  blond: '#e2b458',
  red: '#d94f16',
  grey: '#e8e1e1',
};

/**
 * Accepts palette names only, so a misspelt one fails to compile. `person('pale', 'red', 'curvy',
 * 1.76)` stores '#ffdbb4' as skin and '#d94f16' as hair.
 */
const person = (
  skin: keyof typeof SKIN,
  hair: keyof typeof HAIR,
  hairstyle: Hairstyle,
  height: number,
  beard?: Beard,
): Person => ({ skin: SKIN[skin], hair: HAIR[hair], hairstyle, height, beard });

/**
 * The keys are portrait numbers, not positions: they run from 1 to 9 and from 21 to 26. A number
 * in between, such as 10, reads as undefined at run time although the type promises a person.
 */
export const PEOPLE: Readonly<Record<number, Person>> = {
  1: person('brown', 'black', 'frizzle', 1.84),
  2: person('light', 'brown', 'shortWaved', 1.85),
  3: person('dark', 'black', 'dreads01', 1.88),
  4: person('pale', 'blond', 'theCaesarAndSidePart', 1.89, 'beardLight'),
  5: person('pale', 'red', 'shortWaved', 1.8, 'beardMedium'),
  6: person('tanned', 'black', 'theCaesar', 1.9, 'beardMedium'),
  7: person('brown', 'black', 'shortCurly', 1.82),
  8: person('light', 'auburn', 'shaggyMullet', 1.87, 'moustacheMagnum'),
  9: person('tanned', 'grey', 'shortRound', 1.81, 'beardLight'),
  21: person('light', 'brown', 'bob', 1.77),
  22: person('tanned', 'black', 'longButNotTooLong', 1.75),
  23: person('pale', 'blond', 'straight02', 1.8),
  24: person('dark', 'black', 'froBand', 1.78),
  25: person('pale', 'red', 'curvy', 1.76),
  26: person('brown', 'black', 'bun', 1.79),
};
