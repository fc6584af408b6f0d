import { Emitter } from '../core/Emitter';
import type { Size } from '../math/geometry';
import { Asset } from './Asset';

/** A whole picture file. In a browser, `image` is the decoded picture itself. */
export class Texture extends Asset {
  /** Emits "freed" with a texture that the bundle has let go of; a renderer drops its copy. */
  static readonly events = new Emitter();

  constructor(
    readonly image: Size,
    readonly width = image.width,
    readonly height = image.height,
  ) {
    super();
  }
}
