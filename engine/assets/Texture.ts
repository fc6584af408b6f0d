import type { Size } from '../math/geometry';
import { Asset } from './Asset';

/** A whole picture file. In a browser, `image` is the decoded picture itself. */
export class Texture extends Asset {
  constructor(
    readonly image: Size,
    readonly width = image.width,
    readonly height = image.height,
  ) {
    super();
  }
}
