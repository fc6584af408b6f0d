import { Material, type MaterialValue } from '../assets/Material';
import type { Setting } from '../prefab/Ref';

export interface Finish {
  /** Takes no light: for what shines by itself. */
  readonly unlit?: boolean;
  /** What blends is drawn after what is opaque, and hides nothing. */
  readonly blend?: 'opaque' | 'alpha' | 'add';
  readonly doubleSided?: boolean;
  /**
   * GLSL that defines `vec4 surface(vec4 color)`, the last word on a pixel before it is lit. It may read `vUv` and
   * `vPosition` (in the mesh), and declare uniforms, which take the material's properties of their names.
   */
  readonly shader?: string;
}

/**
 * The look of a mesh: its vertex colours, times "diffuseTexture", times "diffuseColor" (whose alpha fades it), with
 * "color1" to "color3" laid over where the channels of "maskTexture" say.
 */
export class Material3D extends Material {
  constructor(
    properties: Record<string, Setting<MaterialValue>> = {},
    readonly finish: Finish = {},
  ) {
    super('mesh', properties);
  }

  override clone(): Material3D {
    return new Material3D(Object.fromEntries(this.properties), this.finish);
  }
}
