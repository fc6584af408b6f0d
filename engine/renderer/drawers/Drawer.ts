import type { Container } from 'pixi.js';

/** Draws one enabled component. It is made when its node is first shown. */
export interface Drawer {
  /** Lies in the node's space (y upward, origin at the anchor), under the node's children, and takes its opacity. */
  readonly view?: Container;
  /** Called at first, and then for every picture in which the node has `Change.LOOK`. */
  update(): void;
  /** Frees the view and all it held. */
  destroy(): void;
}
