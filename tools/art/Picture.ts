import type { Edges } from '../../engine/assets/ArtManifest';

/** One vector picture. Its size is that of its SVG, in design pixels. */
export interface Picture {
  svg: string;
  /** Nine-slice borders, measured from the picture's box. */
  slice?: Edges;
  /** The margin of the SVG that lies outside the picture's box, and so outside its node: room for a shadow or glow. */
  overhang?: Edges;
  /** A texture of its own instead of a place in the atlas: for big backgrounds, tiled pictures and 3D textures. */
  standalone?: boolean;
  /** Keeps every pixel exact, as colour masks need. Sliced pictures always do: stretching would show the noise. */
  lossless?: boolean;
}

/** The default export of a folder's `pictures.ts`. Export `atlasName` beside it to replace the name "AutoAtlas". */
export type Pictures = Record<string, Picture | string>;

export const edges = (top: number, right = top, bottom = top, left = right): Edges => ({ left, top, right, bottom });
