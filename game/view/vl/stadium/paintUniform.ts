import type { Material } from '#engine/assets/Material';
import { Color } from '#engine/math/Color';
import { TeamColors } from '#game/model/team/TeamColors';

/** Gives a material that is coloured through a mask its three colours; a missing one is white. */
export function paintUniform(material: Material, colors: readonly (Color | undefined)[]): void {
  for (let index = 0; index < TeamColors.UNIFORM_COLOR_COUNT; index++) {
    material.setProperty(`color${index + 1}`, colors[index] ?? Color.WHITE);
  }
}

/** For a loaded material, which every figure in that uniform shares. */
export function paintedCopy(shared: Material, colors: readonly (Color | undefined)[]): Material {
  const material = shared.clone();
  paintUniform(material, colors);
  return material;
}
