import type { FrameLayout } from './SpriteFrame';

/** What the art build hands to the game: where every picture lies. */
export interface ArtManifest {
  /** By asset name. A stand-alone picture or texture is a sheet of its own. */
  sheets: Record<string, ArtSheet>;
}

export interface ArtSheet {
  kind: 'atlas' | 'picture' | 'texture';
  pages: ArtPage[];
}

export interface ArtPage {
  file: string;
  width: number;
  height: number;
  /** By asset name. */
  frames: Record<string, FrameLayout>;
}
