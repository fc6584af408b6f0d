import { type ImageResource, ImageSource, Texture as PixiTexture } from 'pixi.js';
import type { SpriteFrame } from '../assets/SpriteFrame';
import { Texture } from '../assets/Texture';
import { engine } from '../core/Engine';
import { takeDecoded } from './decodedPictures';
import type { PixiRenderer } from './PixiRenderer';

/** Two halvings keep art smooth down to an eighth of its size; further ones would mix the neighbours in an atlas. */
const MIP_LEVELS = 3;

const textures = new WeakMap<Texture, PixiTexture>();

Texture.events.on('freed', (texture: Texture) => textures.get(texture)?.source.unload());

/** The whole texture for PixiJS, which uploads it when it is first drawn and unloads it after long disuse. */
export function pixiTexture(texture: Texture): PixiTexture {
  const known = textures.get(texture);
  if (known) return known;
  const source = new ImageSource({ resource: texture.image as ImageResource, autoGenerateMipmaps: true });
  // PixiJS has no option for a short chain: at upload it overwrites the count with the longest possible.
  const levels = Math.min(MIP_LEVELS, Math.floor(Math.log2(Math.max(source.width, source.height))) + 1);
  Object.defineProperty(source, 'mipLevelCount', { get: () => levels, set: () => {} });
  uploadDecoded(source, texture.image as ImageResource);
  const created = new PixiTexture({ source });
  textures.set(texture, created);
  return created;
}

/** The picture itself stays with the source, for uploads after a loss of the context or a long disuse. */
function uploadDecoded(source: ImageSource, image: ImageResource): void {
  const bitmap = takeDecoded(image);
  if (!bitmap) return;
  source.resource = bitmap;
  (engine.renderer as PixiRenderer).pixi.texture.initSource(source);
  source.resource = image;
  bitmap.close();
}

/** A rectangle as shaders take it: x, y, width, height. */
export type Area = [number, number, number, number];

export const WHOLE: Area = [0, 0, 1, 1];

/** Where the frame lies in its texture, from 0 to 1. */
export function regionArea({ region, texture: { width, height } }: SpriteFrame): Area {
  return [region.x / width, region.y / height, region.width / width, region.height / height];
}

/** Where the whole picture would lie in the texture, had its empty edges not been cut off. */
export function pictureArea(frame: SpriteFrame): Area {
  const { size, trimmed } = frame;
  const [x, y, width, height] = regionArea(frame);
  const [unitX, unitY] = [width / trimmed.width, height / trimmed.height];
  return [x - trimmed.x * unitX, y - trimmed.y * unitY, size.width * unitX, size.height * unitY];
}
