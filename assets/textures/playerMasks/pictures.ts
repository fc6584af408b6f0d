/*
 * Draws a square texture of colour codes for each kit pattern. `mask` covers the ground with the
 * first colour, then lays on both sides of the shirt, the prints and the row of swatches, at the
 * places that the layout gives.
 */
import { numbered, type Picture, type Pictures } from '#assets/drawing/Picture';
import { svg, tag } from '#assets/drawing/svg';
import { MASK_SIZE, SHIRT_BACK, SHIRT_FRONT, SWATCHES, type Swatch, swatchArea } from './layout';
import { FIRST, KIT_PATTERNS, type KitPattern, SECOND, shirt, TRIM } from './patterns';

/**
 * Both are in mask pixels: the ten lies on the back, x 264 to 504, and the crest on the front, x 8
 * to 248.
 */
const TEN = 'M328 132l22 -18v128M388 140a24 26 0 0 1 48 0v76a24 26 0 0 1 -48 0z';
const CREST = 'M166 96h34v26q0 16 -17 24q-17 -8 -17 -24z';

/** With a rim of the first colour, so that it can be read on any pattern. */
const print = (d: string, strokeWidth: number, fill = 'none') =>
  tag(
    'g',
    { fill, strokeLinecap: 'round', strokeLinejoin: 'round' },
    tag('path', { d, stroke: FIRST, strokeWidth: strokeWidth + 14 }),
    tag('path', { d, stroke: TRIM, strokeWidth }),
  );

function mask(pattern: KitPattern): Picture {
  // The pattern names the viewer's left first, which is the wearer's right, hence the swapped
  // names. [FIRST, SECOND] gives the wearer's left sleeve the second colour.
  const [rightSleeve, leftSleeve] = pattern.sleeves ?? [FIRST, FIRST];
  // Black chooses none of the kit's colours.
  const fills: Record<Swatch, string> = {
    bare: '#000',
    leftSleeve,
    rightSleeve,
    shorts: SECOND,
    socks: FIRST,
    trim: TRIM,
    skin: '#000',
  };
  const drawing = svg(
    MASK_SIZE,
    MASK_SIZE,
    tag('rect', { width: MASK_SIZE, height: MASK_SIZE, fill: FIRST }),
    shirt(pattern, SHIRT_FRONT),
    shirt(pattern, SHIRT_BACK, true),
    print(CREST, 2, TRIM),
    print(TEN, 19),
    ...SWATCHES.map((swatch) => tag('rect', { ...swatchArea(swatch), fill: fills[swatch] })),
  );
  return { svg: drawing, standalone: 'texture', resolution: 0.625, lossless: true };
}

export default numbered('Mask', KIT_PATTERNS.map(mask)) satisfies Pictures;
