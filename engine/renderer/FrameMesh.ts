import { Mesh, MeshGeometry, type Shader } from 'pixi.js';
import { Material } from '../assets/Material';
import type { SpriteFrame } from '../assets/SpriteFrame';
import type { Color } from '../math/Color';
import type { Rect } from '../math/geometry';
import { EffectShader } from './EffectShader';
import { type SpriteShape, spriteGeometry } from './spriteGeometry';
import { pixiTexture } from './textures';

const SIMPLE: SpriteShape = { type: 'simple', trim: false, fillType: 'horizontal', fillStart: 0, fillRange: 1 };

/** A picture over a box, with y upward as in the engine. Any drawer that shows sprite frames builds on it. */
export class FrameMesh extends Mesh<MeshGeometry, Shader> {
  private effect: EffectShader | undefined;

  constructor() {
    super({ geometry: new MeshGeometry({}), visible: false });
  }

  show(frame: SpriteFrame | undefined, box: Rect, shape = SIMPLE, material = Material.SPRITE): void {
    const triangles = frame && spriteGeometry(frame, box, shape);
    this.visible = Boolean(triangles?.indices.length);
    if (!frame || !triangles || !this.visible) return;
    this.geometry.positions = new Float32Array(triangles.positions);
    this.geometry.uvs = new Float32Array(triangles.uvs);
    this.geometry.indices = new Uint32Array(triangles.indices);
    this.texture = pixiTexture(frame.texture);
    this.useMaterial(material, frame);
  }

  setColor(color: Color): void {
    this.tint = color.rgb;
    this.alpha = color.a / 255;
  }

  override destroy(): void {
    const { geometry } = this;
    super.destroy();
    geometry.destroy(true);
    this.effect?.destroy();
  }

  /** Plain sprites have no shader of their own, so that PixiJS draws many of them at once. */
  private useMaterial(material: Material, frame: SpriteFrame): void {
    if (material.effect === Material.SPRITE.effect) {
      this.shader = this.onRender = null;
      return;
    }
    this.effect ??= new EffectShader();
    const { effect } = this;
    this.shader = effect;
    // A material's properties change without the node knowing, so they are read for every picture.
    this.onRender = () => effect.read(material, frame);
  }
}
