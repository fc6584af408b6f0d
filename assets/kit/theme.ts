/** A floodlit match night. Green moves the game on, blue informs, gold is for rewards and money, red for leaving. */
export const Colors = {
  white: '#ffffff',
  /** Running text. */
  text: '#cfe0ff',
  /** Captions, and whatever stands back. */
  muted: '#a9c1f5',
  placeholder: '#6f86bd',
  green: '#9dffab',
  blue: '#2a83f0',
  gold: '#ffd257',
  red: '#e8442e',
  /** Red that is legible as text on a panel. */
  alert: '#ff9a8a',
  /** Text on gold. */
  brown: '#4a2a00',
  night: '#081433',
  backdrop: '#040a1c',
} as const;

export interface TextLook {
  color: string;
  fontSize: number;
  fontWeight: number;
  letterSpacing?: number;
  /** How far the hard shadow falls, as a share of the font size. */
  shadow?: number;
  shadowColor?: string;
  outlineWidth?: number;
  outlineColor?: string;
}

export const TextLooks = {
  /** The one big word of a celebration. */
  headline: { color: Colors.gold, fontSize: 150, fontWeight: 800, shadow: 0.055, shadowColor: '#7a4300' },
  title: { color: Colors.white, fontSize: 72, fontWeight: 800, letterSpacing: 2, shadow: 0.07 },
  button: { color: Colors.white, fontSize: 66, fontWeight: 800, letterSpacing: 1, shadow: 0.06 },
  /** White is lost on a gold button, so its words are dark and stamped in. */
  goldButton: {
    color: Colors.brown,
    fontSize: 66,
    fontWeight: 800,
    letterSpacing: 1,
    shadow: 0.04,
    shadowColor: '#ffeeb0',
  },
  /** On a green button, where it stays legible when it turns red. */
  price: { color: Colors.white, fontSize: 66, fontWeight: 800, shadow: 0.04, outlineWidth: 4, outlineColor: '#06260f' },
  /** Names and numbers. */
  plain: { color: Colors.white, fontSize: 44, fontWeight: 700 },
  body: { color: Colors.text, fontSize: 46, fontWeight: 600 },
  caption: { color: Colors.muted, fontSize: 36, fontWeight: 700 },
  /** Legible on any picture. */
  overArt: { color: Colors.white, fontSize: 40, fontWeight: 800, outlineWidth: 4, outlineColor: Colors.night },
  onGold: { color: Colors.brown, fontSize: 40, fontWeight: 800 },
} as const satisfies Record<string, TextLook>;

export const SCREEN = { width: 1080, height: 1920 } as const;

/** More than any screen measures, in design units. */
export const BEYOND_ANY_SCREEN = 10_000;
