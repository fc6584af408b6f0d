/*
 * Turns SVG text into premultiplied pixels and finds the part of them that is worth keeping. An
 * SVG that contains the `OVERSAMPLE` mark is drawn at twice the size and averaged down by `halve`,
 * so callers get the same size either way.
 */
import { renderAsync } from '@resvg/resvg-js';
import { OVERSAMPLE } from '#assets/drawing/Picture';
import type { Rect } from '../../engine/math/geometry';

/** Premultiplied RGBA. */
export interface Bitmap {
  width: number;
  height: number;
  pixels: Buffer;
}

export async function rasterize(svg: string, resolution: number): Promise<Bitmap> {
  const zoom = svg.includes(OVERSAMPLE) ? 2 : 1;
  const { width, height, pixels } = await renderAsync(svg, {
    font: { loadSystemFonts: false },
    fitTo: { mode: 'zoom', value: zoom * resolution },
  });
  return zoom === 1 ? { width, height, pixels } : halve({ width, height, pixels });
}

/**
 * Averages each block of 2 by 2 pixels. An odd last row or column is dropped. Plain averages are
 * right only because the colour is premultiplied: clear pixels add none.
 */
export function halve(large: Bitmap): Bitmap {
  const [width, height, row] = [large.width >> 1, large.height >> 1, large.width * 4];
  const pixels = Buffer.alloc(width * height * 4);
  for (let y = 0; y < height; y++) {
    for (let byte = 0; byte < width * 4; byte++) {
      // Doubles the pixel but keeps the channel: byte 6, channel 2 of pixel 1, reads from byte 10,
      // channel 2 of pixel 2.
      const at = 2 * y * row + 2 * byte - (byte % 4);
      const sum = large.pixels[at] + large.pixels[at + 4] + large.pixels[at + row] + large.pixels[at + row + 4];
      pixels[y * width * 4 + byte] = Math.round(sum / 4);
    }
  }
  return { width, height, pixels };
}

/** Keeps one clear pixel around what is visible, so that a trimmed edge stays soft when scaled or turned. */
export function visiblePart({ width, height, pixels }: Bitmap): Rect {
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (pixels[(y * width + x) * 4 + 3] === 0) continue;
      left = Math.min(left, x);
      top = Math.min(top, y);
      right = Math.max(right, x + 1);
      bottom = y + 1;
    }
  }
  // Nothing is visible, and one clear pixel avoids an empty picture.
  if (right === 0) return { x: 0, y: 0, width: 1, height: 1 };
  const [x, y] = [Math.max(0, left - 1), Math.max(0, top - 1)];
  // The margin stops at the picture's edge: columns 0 to 3 of 8 give x 0 and width 4.
  return { x, y, width: Math.min(width, right + 1) - x, height: Math.min(height, bottom + 1) - y };
}
