/** What the art build hands to the game: where every picture lies. Pixels, counted from the top left. */
export interface ArtManifest {
  /** By asset name. A stand-alone picture is a sheet of its own, named as the picture. */
  sheets: Record<string, ArtSheet>;
}

export interface ArtSheet {
  kind: 'atlas' | 'texture';
  pages: ArtPage[];
}

export interface ArtPage {
  file: string;
  width: number;
  height: number;
  /** By asset name. */
  frames: Record<string, ArtFrame>;
}

export interface ArtFrame {
  /** The picture's pixels on the page. */
  rect: { x: number; y: number; width: number; height: number };
  /** The picture's own box: what a node of its natural size measures. */
  size: { width: number; height: number };
  /** Where the pixels begin in that box: inside where it was trimmed, outside where a shadow hangs over. */
  offset: { x: number; y: number };
  /** Nine-slice borders, measured from the edges of the box. */
  slice?: Edges;
}

export interface Edges {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
