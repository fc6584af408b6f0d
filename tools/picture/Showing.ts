import type { Rect } from '#engine/math/geometry';

/** What the preview page is to show. Its address takes the same: `?asset=prefabs/ui/Score&on=Badge,Glow`. */
export interface Showing {
  /** An asset's path, or from "/" on the address of a module whose default export is a node tree. */
  asset: string;
  /** "WindowAppear@0.2": every node with that clip takes its pose at that second; without "@", its last. */
  clip?: string;
  /** Nodes to switch on or off, by their path from the root or by their name. */
  on?: string[];
  off?: string[];
}

declare global {
  interface Window {
    /** Answers once it is drawn, with the part of the screen that it covers, in CSS pixels. */
    show(showing: Showing): Promise<Rect>;
  }
}

export const PREVIEW_PAGE = '/tools/picture/preview.html';
