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
  /** Another atlas than the folder's own, for pictures that are needed at another time or encoded in another way. */
  atlas?: string;
  /** Pixels for each design pixel, 1 unless given. What is soft, or never shown at its full size, needs fewer. */
  resolution?: number;
  /**
   * For a backdrop whose sides only a wide window shows. It becomes an atlas of three pictures of its own size, each
   * with its part of it: "…Left" and "…Right" at half the resolution, and "…Middle" to lie over them.
   */
  panorama?: { sharpWidth: number };
  /** Keeps every pixel of its file exact, as colour masks need. */
  lossless?: boolean;
  /** Of the encoding, up to 100. A file takes the highest that one of its pictures asks for. */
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

export const toPicture = (picture: Picture | string): Picture =>
  typeof picture === 'string' ? { svg: picture } : picture;

/** The same picture at the same size, in fewer pixels. */
export const coarse = (resolution: number, picture: Picture | string): Picture => ({
  ...toPicture(picture),
  resolution,
});
