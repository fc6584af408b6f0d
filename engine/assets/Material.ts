import { Emitter } from '../core/Emitter';
import type { Color } from '../math/Color';
import type { Vec3 } from '../math/Vec3';
import { dependenciesOf, resolveSetting, type Setting } from '../prefab/Ref';
import { Asset } from './Asset';
import type { SpriteFrame } from './SpriteFrame';
import type { Texture } from './Texture';

export type MaterialValue = number | Color | Vec3 | Texture | SpriteFrame | undefined;

/**
 * A way of drawing, named by its effect, with the values that the effect reads. The renderer knows the effects:
 * for sprites "sprite", "gray" and "colorMask" (the channels of "maskTexture" take "color1" to "color3").
 */
export class Material extends Asset {
  static readonly SPRITE = new Material('sprite');
  static readonly GRAY_SPRITE = new Material('gray');
  /** Emits "changed" with the material whose property was set; a renderer listens. */
  static readonly events = new Emitter();

  protected readonly properties: Map<string, Setting<MaterialValue>>;

  constructor(
    readonly effect: string,
    properties: Record<string, Setting<MaterialValue>> = {},
  ) {
    super();
    this.properties = new Map(Object.entries(properties));
  }

  override get dependencies(): readonly string[] {
    return dependenciesOf([...this.properties.values()]);
  }

  getProperty(name: string): MaterialValue {
    return resolveSetting(this.properties.get(name)) as MaterialValue;
  }

  setProperty(name: string, value: MaterialValue): void {
    this.properties.set(name, value);
    Material.events.emit('changed', this);
  }

  /** A loaded material is shared; whoever colours one for a single figure takes a copy. */
  clone(): Material {
    return new Material(this.effect, Object.fromEntries(this.properties));
  }
}
