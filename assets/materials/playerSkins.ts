/*
 * Makes one colour-mask material for each kit picture, in a record keyed by name.
 */
import { Material } from '#engine/assets/Material';
import { picture } from '#engine/prefab/refs';

const UNIFORM_COUNT = 9;

/** "PlayerSkin_1" to "PlayerSkin_9", which dress the flat footballer of "textures/playerFigure". */
export function playerSkins(): Record<string, Material> {
  const skin = (uniform: number) =>
    new Material('colorMask', { maskTexture: picture(`textures/playerFigure/Kit_${uniform}`) });
  // Names count from 1, so index 0 gives "PlayerSkin_1" with "Kit_1".
  return Object.fromEntries(
    Array.from({ length: UNIFORM_COUNT }, (_, index) => [`PlayerSkin_${index + 1}`, skin(index + 1)]),
  );
}
