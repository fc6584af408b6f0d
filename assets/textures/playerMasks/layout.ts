import type { Rect } from '#engine/math/geometry';

/** Where the parts of the 3D footballer's kit lie in a mask, in its pixels. */
export const MASK_SIZE = 512;
export const SHIRT_FRONT: Rect = { x: 8, y: 8, width: 240, height: 400 };
export const SHIRT_BACK: Rect = { x: 264, y: 8, width: 240, height: 400 };

/** Parts of one colour take it from a square; they stand in a row along the lower edge. */
export const SWATCHES = ['bare', 'leftSleeve', 'rightSleeve', 'shorts', 'socks', 'trim', 'skin'] as const;
export type Swatch = (typeof SWATCHES)[number];

export const swatchArea = (swatch: Swatch): Rect => ({
  x: SWATCHES.indexOf(swatch) * 72,
  y: 432,
  width: 72,
  height: 80,
});
