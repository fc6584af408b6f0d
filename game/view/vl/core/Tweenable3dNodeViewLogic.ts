import type { Material3D } from '#engine/3d/Material3D';
import { MeshRenderer } from '#engine/3d/MeshRenderer';
import { Color } from '#engine/math/Color';
import { TweenableNodeViewLogic } from './TweenableNodeViewLogic';

/** Also gives a tween the colour and opacity of the node's mesh. Without a mesh they are none, and writes are lost. */
export class Tweenable3dNodeViewLogic extends TweenableNodeViewLogic {
  private foundMaterial: Material3D | undefined;

  get material(): Material3D | undefined {
    this.foundMaterial ??= this.viewData.getComponent(MeshRenderer)?.material;
    return this.foundMaterial;
  }

  get color(): Color | undefined {
    const color = this.material?.getProperty('diffuseColor');
    return color instanceof Color ? color : this.material && Color.WHITE;
  }
  set color(value: Color | undefined) {
    this.material?.setProperty('diffuseColor', value);
  }

  /** From 0 to 255. */
  get opacity(): number {
    return this.color?.a ?? 255;
  }
  set opacity(value: number) {
    this.color = this.color?.withAlpha(value);
  }
}
