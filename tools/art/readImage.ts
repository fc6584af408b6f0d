import { join } from 'node:path';
import sharp from 'sharp';
import { ArtCache } from './ArtCache';

/** A picture of "textures/images" as the art build has drawn it, as a PNG: the image store's content. */
export async function readImage(name: string): Promise<Uint8Array | undefined> {
  const cache = new ArtCache();
  const file = cache.manifest().sheets[`textures/images/${name}`]?.pages[0].file;
  return file === undefined ? undefined : sharp(join(cache.output, file)).png().toBuffer();
}
