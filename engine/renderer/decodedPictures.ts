/** About as long as PixiJS keeps what is no longer drawn. A picture that comes later is decoded when it is drawn. */
const KEPT_FOR = 60_000;

const bitmaps = new WeakMap<object, ImageBitmap>();

/** Beside the page's own thread, which the first drawing would hold up for as long as the decoding takes. */
export async function decodeAhead(image: HTMLImageElement, file: Blob): Promise<void> {
  const bitmap = await createImageBitmap(file, { premultiplyAlpha: 'premultiply', colorSpaceConversion: 'none' });
  bitmaps.set(image, bitmap);
  setTimeout(() => takeDecoded(image)?.close(), KEPT_FOR);
}

/** Whoever takes the bitmap closes it. */
export function takeDecoded(image: object): ImageBitmap | undefined {
  const bitmap = bitmaps.get(image);
  bitmaps.delete(image);
  return bitmap;
}
