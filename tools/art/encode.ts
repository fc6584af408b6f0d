import sharp from 'sharp';
import type { Picture } from '#assets/drawing/Picture';
import type { Bitmap } from './Bitmap';

const QUALITY = 52;
/** Stretching draws the noise of an encoding out into streaks. */
const SLICED_QUALITY = 72;
/** Of 9. Twice the time from here on saves a twentieth of the bytes. */
const EFFORT = 2;

/** The file for a page with these pictures: AVIF, or WebP where it must be exact, at which AVIF is poor. */
export async function encode(page: Bitmap, pictures: readonly Picture[]): Promise<{ content: Buffer; ending: string }> {
  const { width, height, pixels } = page;
  const image = sharp(pixels, { raw: { width, height, channels: 4, premultiplied: true } });
  if (pictures.some(({ lossless }) => lossless)) {
    return { content: await image.webp({ lossless: true }).toBuffer(), ending: 'webp' };
  }
  const quality = Math.max(...pictures.map(({ quality, slice }) => quality ?? (slice ? SLICED_QUALITY : QUALITY)));
  return { content: await image.avif({ quality, effort: EFFORT }).toBuffer(), ending: 'avif' };
}
