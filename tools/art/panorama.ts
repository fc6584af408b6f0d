import type { Rect } from '../../engine/math/geometry';
import { type Bitmap, halve } from './Bitmap';

/** Over this share of its width the middle fades into each side. */
const SEAM = 0.04;

/** Cuts a backdrop into a middle, which is that share of its width, and two coarser sides. */
export function cutPanorama(whole: Bitmap, share: number): Record<string, { bitmap: Bitmap; kept: Rect }> {
  const coarse = halve(whole);
  const side = { y: 0, width: Math.ceil(coarse.width * (0.5 - share * (0.5 - SEAM))), height: coarse.height };
  const width = Math.round(whole.width * share);
  const middle = { x: (whole.width - width) >> 1, y: 0, width, height: whole.height };
  return {
    Left: { bitmap: coarse, kept: { ...side, x: 0 } },
    Right: { bitmap: coarse, kept: { ...side, x: coarse.width - side.width } },
    Middle: { bitmap: fadeSides(whole, middle), kept: middle },
  };
}

function fadeSides(bitmap: Bitmap, { x, width, height }: Rect): Bitmap {
  const pixels = Buffer.from(bitmap.pixels);
  const seam = Math.floor(width * SEAM);
  for (let y = 0; y < height; y++) {
    for (let step = 0; step < seam; step++) {
      for (const column of [x + step, x + width - 1 - step]) {
        const at = (y * bitmap.width + column) * 4;
        for (let byte = at; byte < at + 4; byte++) pixels[byte] = Math.round((pixels[byte] * step) / seam);
      }
    }
  }
  return { ...bitmap, pixels };
}
