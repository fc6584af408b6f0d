import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { create, type Font } from 'fontkit';

interface LetteringStyle {
  /** The font size; capitals are 0.7 of it high. */
  size: number;
  weight?: 600 | 700 | 800 | 900;
  italic?: boolean;
  letterSpacing?: number;
  /** The point of the baseline that `align` refers to. */
  x?: number;
  y?: number;
  align?: 'left' | 'center' | 'right';
}

const SHARE_LEFT_OF_X = { left: 0, center: 0.5, right: 1 };

/**
 * Latin text in the game's font as the `d` of a path, since SVG `<text>` draws nothing here:
 * `tag('path', { d: lettering('x5', { size: 90, x: 64, y: 96 }), fill: 'gold' })`.
 */
export function lettering(text: string, style: LetteringStyle): string {
  const { size, weight = 800, italic, letterSpacing = 0, x = 0, y = 0, align = 'center' } = style;
  const file = `@fontsource/barlow-condensed/files/barlow-condensed-latin-${weight}-${italic ? 'italic' : 'normal'}.woff`;
  const font = create(readFileSync(createRequire(import.meta.url).resolve(file))) as Font;
  const { glyphs, positions, advanceWidth } = font.layout(text);
  const scale = size / font.unitsPerEm;
  let pen = x - (advanceWidth * scale + letterSpacing * (glyphs.length - 1)) * SHARE_LEFT_OF_X[align];
  const outlines = glyphs.map(({ path }, index) => {
    const outline = path.transform(scale, 0, 0, -scale, pen, y).toSVG();
    pen += positions[index].xAdvance * scale + letterSpacing;
    return outline;
  });
  return outlines.join('');
}
