import { lerp } from './scalar';

/** An immutable colour; every channel runs from 0 to 255. */
export class Color {
  static readonly WHITE = new Color(255, 255, 255);
  static readonly BLACK = new Color(0, 0, 0);

  constructor(
    readonly r: number,
    readonly g: number,
    readonly b: number,
    readonly a = 255,
  ) {}

  /** Reads "#rgb", "#rgba", "#rrggbb" and "#rrggbbaa"; the "#" may be left out. */
  static fromHex(text: string): Color {
    const digits = text.replace('#', '');
    const pairs = (digits.length <= 4 ? digits.replace(/./g, '$&$&') : digits).match(/../g) ?? [];
    const [r = 0, g = 0, b = 0, a] = pairs.map((pair) => Number.parseInt(pair, 16) || 0);
    return new Color(r, g, b, a);
  }

  static from(value: Color | string): Color {
    return typeof value === 'string' ? Color.fromHex(value) : value;
  }

  /** The colour as the number 0xrrggbb. */
  get rgb(): number {
    return (Math.round(this.r) << 16) | (Math.round(this.g) << 8) | Math.round(this.b);
  }

  /** "#rrggbb", without the alpha. */
  toHex(): string {
    return `#${this.rgb.toString(16).padStart(6, '0')}`;
  }

  withAlpha(a: number): Color {
    return new Color(this.r, this.g, this.b, a);
  }

  lerp({ r, g, b, a }: Color, t: number): Color {
    return new Color(lerp(this.r, r, t), lerp(this.g, g, t), lerp(this.b, b, t), lerp(this.a, a, t));
  }

  equals({ r, g, b, a }: Color): boolean {
    return this.r === r && this.g === g && this.b === b && this.a === a;
  }
}
