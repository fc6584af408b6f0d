import { join } from 'node:path';
import sharp from 'sharp';
import { ArtCache } from './ArtCache';

/** The image store's content, as PNGs of what the art build has drawn: "textures/images" and the built-in faces. */
export async function readImage(name: string): Promise<Uint8Array | undefined> {
  const cache = new ArtCache();
  const { sheets } = cache.manifest();
  const picture = sheets[`textures/images/${name}`]?.pages[0];
  if (picture) return sharp(join(cache.output, picture.file)).png().toBuffer();

  const face = `textures/botAvatar/${name}`;
  const page = sheets['textures/botAvatar/AutoAtlas']?.pages.find(({ frames }) => face in frames);
  if (!page) return undefined;
  const { x: left, y: top, width, height } = page.frames[face].region;
  return sharp(join(cache.output, page.file)).extract({ left, top, width, height }).png().toBuffer();
}
