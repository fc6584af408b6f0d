import type { Insets } from '#engine/math/geometry';

/** One vector picture. Its size is that of its SVG, in design pixels. */
export interface Picture {
  svg: string;
  /** Nine-slice borders, measured from the picture's box. */
  slice?: Insets;
  /** The margin of the SVG that lies outside the picture's box, and so outside its node: room for a shadow or glow. */
  overhang?: Insets;
  /** A file of its own instead of a place in the atlas: a big or tiled picture, or a texture for 3D. */
  standalone?: 'picture' | 'texture';
  /** Keeps every pixel exact, as colour masks need. Sliced pictures always do: stretching would show the noise. */
  lossless?: boolean;
  /** Of a stand-alone picture's encoding, up to 100: a big backdrop hides what a lower one loses. */
  quality?: number;
}

/** The default export of a folder's `pictures.ts`. Export `atlasName` beside it to replace the name "AutoAtlas". */
export type Pictures = Record<string, Picture | string>;

/** Anywhere in an SVG, has it drawn larger and scaled down: shapes stacked on one outline harden its edge. */
export const OVERSAMPLE = '<!-- oversample -->';

export const insets = (top: number, right = top, bottom = top, left = right): Insets => ({ left, top, right, bottom });

/** Names a row of pictures "Name_1", "Name_2" and so on. */
export const numbered = (name: string, pictures: readonly (Picture | string)[], first = 1): Pictures =>
  Object.fromEntries(pictures.map((picture, index) => [`${name}_${first + index}`, picture]));
