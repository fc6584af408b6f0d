/*
 * Draws one picture's triangles through an EffectShader of its own. show() supplies the geometry
 * and sets the material to be read at render time, setLook() sets colour and blending, and the
 * mask row is fetched while PixiJS collects what to draw.
 */
import { type Container, Mesh, MeshGeometry, type Shader } from 'pixi.js';
import type { Material } from '../assets/Material';
import type { SpriteFrame } from '../assets/SpriteFrame';
import type { Color } from '../math/Color';
import { EffectShader } from './EffectShader';
import { MaskPipe } from './MaskPipe';
import type { Triangles } from './spriteGeometry';

/** A picture drawn with a material's effect. */
export class EffectMesh extends Mesh<MeshGeometry, Shader> {
  constructor(private readonly effect = new EffectShader()) {
    super({ geometry: new MeshGeometry({}), shader: effect });
  }

  show({ positions, uvs, indices }: Triangles, frame: SpriteFrame, material: Material): void {
    this.geometry.positions = new Float32Array(positions);
    this.geometry.uvs = new Float32Array(uvs);
    this.geometry.indices = new Uint32Array(indices);
    // A material's properties change without the node knowing, so they are read for every picture.
    this.onRender = () => this.effect.read(material, frame);
  }

  setLook(color: Color, additive: boolean): void {
    this.tint = color.rgb;
    this.alpha = color.a / 255;
    this.blendMode = additive ? 'add' : 'inherit';
  }

  /**
   * The row is the mask pipe's at this point of the walk, as FramePipe takes it for batched
   * pictures, so it must be read before the mesh is collected.
   */
  override collectRenderablesSimple(...args: Parameters<Container['collectRenderablesSimple']>): void {
    const [, renderer] = args;
    this.effect.maskRow = MaskPipe.of(renderer).row;
    super.collectRenderablesSimple(...args);
  }

  override destroy(): void {
    // Taken beforehand because the mesh lets go of its geometry when destroyed, without freeing it
    // or the shader.
    const { geometry } = this;
    super.destroy();
    geometry.destroy(true);
    this.effect.destroy();
  }
}
