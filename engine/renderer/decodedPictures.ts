import { Texture } from '../assets/Texture';

/** About as long as PixiJS keeps what is no longer drawn. A picture that comes later is decoded when it is drawn. */
const KEPT_FOR = 60_000;

const bitmaps = new WeakMap<object, ImageBitmap>();

Texture.events.on('freed', ({ image }: Texture) => takeDecoded(image)?.close());

/** Beside the page's own thread, which the first drawing would hold up for as long as the decoding takes. */
export async function decodeAhead(image: HTMLImageElement, file: Blob): Promise<void> {
  const bitmap = await createImageBitmap(file, { premultiplyAlpha: 'premultiply', colorSpaceConversion: 'none' });
  bitmaps.set(image, bitmap);
  // Holds on to the bitmap alone, since the picture may be released meanwhile.
  setTimeout(() => bitmap.close(), KEPT_FOR);
}

/** Whoever takes the bitmap closes it. */
export function takeDecoded(image: object): ImageBitmap | undefined {
  const bitmap = bitmaps.get(image);
  bitmaps.delete(image);
  const isClosed = bitmap?.width === 0;
  return isClosed ? undefined : bitmap;
}
