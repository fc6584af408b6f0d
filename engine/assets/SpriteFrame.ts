import type { Insets, Rect, Size } from '../math/geometry';
import { Asset } from './Asset';
import type { Texture } from './Texture';

export interface FrameLayout {
  /** Where the picture lies in the texture, in texture pixels from the upper left corner. */
  readonly region: Rect;
  /** The whole picture, empty edges included, in design units. */
  readonly size: Size;
  /**
   * The part of the whole picture that the region holds, in design units from its upper left corner. It reaches
   * beyond the picture where a shadow hangs over; that part is drawn outside the node's box, also when sliced.
   */
  readonly trimmed: Rect;
  /** The edges that a sliced sprite does not stretch, in design units from the edges of the whole picture. */
  readonly insets?: Insets;
}

/** One picture of a texture. Without a layout it is the whole texture. */
export class SpriteFrame extends Asset implements FrameLayout {
  readonly region: Rect;
  readonly size: Size;
  readonly trimmed: Rect;
  readonly insets: Insets | undefined;

  constructor(
    readonly texture: Texture,
    layout?: FrameLayout,
  ) {
    super();
    const { width, height } = texture;
    this.region = layout?.region ?? { x: 0, y: 0, width, height };
    this.size = layout?.size ?? { width, height };
    this.trimmed = layout?.trimmed ?? this.region;
    this.insets = layout?.insets;
  }
}
