import { Container, Mesh, MeshGeometry, RenderContainer, type WebGLRenderer } from 'pixi.js';
import type { Mask } from '../2d/Mask';
import { MaskShader } from './MaskShader';

const UNIT_SQUARE = new MeshGeometry({});

/** While on, a pixel's alpha decides how many of its samples reach the stencil buffer: masks get smooth edges. */
const softEdges = (action: 'enable' | 'disable') =>
  new RenderContainer({
    render(renderer) {
      const { gl } = renderer as WebGLRenderer;
      gl[action](gl.SAMPLE_ALPHA_TO_COVERAGE);
    },
  });

/** Holds the children of a node with a mask. */
export class MaskedLayer extends Container {
  readonly content = new Container();
  private readonly shader = new MaskShader();
  private readonly stencil = new Container();

  constructor(readonly settings: Mask) {
    super();
    const shape = new Mesh({ geometry: UNIT_SQUARE, shader: this.shader });
    this.stencil.addChild(softEdges('enable'), shape, softEdges('disable'));
    this.addChild(this.stencil, this.content);
    this.content.mask = this.stencil;
  }

  update(): void {
    this.shader.read(this.settings);
  }

  override destroy(): void {
    this.content.mask = null;
    this.content.destroy();
    this.stencil.destroy({ children: true });
    this.shader.destroy();
    super.destroy();
  }
}
