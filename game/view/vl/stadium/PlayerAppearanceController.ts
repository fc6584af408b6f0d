/*
 * Switches the displays in an armature's slots and recolours its material. The face and the ball
 * go through the same helper, which picks a display by index, while the colours are put on a
 * painted copy of the skin's material.
 */
import { Material } from '#engine/assets/Material';
import type { Color } from '#engine/math/Color';
import type { ArmatureDisplay } from '#engine/skeleton/ArmatureDisplay';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { paintedCopy } from './paintUniform';

const FACE_SLOT = 'c_face_0';
const BALL_SLOTS = ['ballShadow', 'ballShading', 'ball'];
const NO_DISPLAY = -1;

/** Dresses the flat footballer. */
export class PlayerAppearanceController {
  constructor(private readonly display: ArmatureDisplay) {}

  setAppearance(skinType: number, face: number, colors: readonly (Color | undefined)[]): void {
    this.showInSlot(FACE_SLOT, face);
    const skin = BundleAssetsLoader.getAsset(AssetsNames.getPlayerSkinMaterial(skinType), Material);
    // If no material is found for the skin type, the current one is painted instead.
    this.display.material = paintedCopy(skin ?? this.display.material, colors);
  }

  setBallActive(active: boolean): void {
    // The ball, its shading and its shadow switch together: display 0 shows them, and -1 leaves
    // the slots empty.
    for (const slot of BALL_SLOTS) this.showInSlot(slot, active ? 0 : NO_DISPLAY);
  }

  private showInSlot(name: string, displayIndex: number): void {
    const slot = this.display.armature?.getSlot(name);
    // A missing armature or slot is passed over without an error, and the index is not remembered
    // for later.
    if (slot) slot.displayIndex = displayIndex;
  }
}
