export interface Font {
  /** A CSS font family list. */
  readonly family: string;
  readonly size: number;
  readonly weight: number;
  /** Added after every letter. */
  readonly letterSpacing: number;
}

/** What a text that names no family of its own is set in. Boot writes it, before any text is laid out. */
export const defaultFont = { family: 'sans-serif' };

/** The font as a canvas or a style sheet takes it; the letter spacing is not part of that. */
export const cssFont = ({ weight, size, family }: Font): string => `${weight} ${size}px ${family}`;
