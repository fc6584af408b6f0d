import { CLEAR, Container, WebGLRenderer } from 'pixi.js';
import { Material } from '../assets/Material';
import { Change } from '../core/changes';
import { engine } from '../core/Engine';
import type { Renderer } from '../core/Host';
import type { Node } from '../core/Node';
import type { Color } from '../math/Color';
import type { Size } from '../math/geometry';
import { NoWebGLError } from './NoWebGLError';
import { TreeMirror } from './TreeMirror';

/** About 1440 by 2560: beyond that, more pixels cost battery and show nothing new. */
const MOST_PIXELS = 3_700_000;
const HIGHEST_PIXEL_RATIO = 3;

/** Draws on the shared context, under the 2D layer. It finds the buffers cleared and may leave any state behind. */
export interface RenderPass {
  render(changed: readonly Node[]): void;
}

/** Draws the running nodes on a canvas, with PixiJS. */
export class PixiRenderer implements Renderer {
  readonly passes: RenderPass[] = [];
  /** Pictures drawn since boot. */
  pictureCount = 0;
  /** World space as the engine has it: design units, y upward from the lower left corner. */
  private readonly world = new Container();
  private readonly mirror = new TreeMirror();

  private constructor(
    readonly gl: WebGL2RenderingContext,
    readonly pixi: WebGLRenderer,
    private readonly background: Color,
  ) {
    this.world.addChild(this.mirror.of(engine.scenes.stage));
    Material.events.on('changed', engine.requestRender, engine);
    pixi.canvas.addEventListener('webglcontextrestored', () => engine.requestRender());
  }

  static async create(canvas: HTMLCanvasElement, background: Color): Promise<PixiRenderer> {
    const context = canvas.getContext('webgl2', { alpha: false, antialias: true, depth: true, stencil: true });
    if (!context) throw new NoWebGLError();
    const pixi = new WebGLRenderer();
    await pixi.init({ canvas, context, background: background.rgb, depth: true, skipExtensionImports: true });
    return new PixiRenderer(context, pixi, background);
  }

  render(changed: readonly Node[]): void {
    // The mirror keeps up without a context too, so that the first picture after a loss is right.
    this.mirror.update(changed);
    if (!changed.some(isSeen) || this.gl.isContextLost()) return;
    this.fitScreen();
    const hasPasses = this.passes.length > 0;
    if (hasPasses) this.runPasses(changed);
    this.pixi.render({ container: this.world, clear: hasPasses ? CLEAR.DEPTH | CLEAR.STENCIL : CLEAR.ALL });
    this.pictureCount++;
  }

  async load3D(): Promise<void> {
    const { Pass3D } = await import('./3d/Pass3D');
    let pass: RenderPass | undefined;
    this.passes.push({
      render: (changed) => {
        // Made only now, when the context is sure to be there and its state is put right afterwards.
        pass ??= new Pass3D(this.pixi);
        pass.render(changed);
      },
    });
    engine.requestRender();
  }

  /** Resizing wipes the canvas, so it is done only right before a picture. */
  private fitScreen(): void {
    const { frameSize, visibleSize } = engine.view;
    const ratio = pixelRatio(frameSize);
    const [width, height] = [Math.round(frameSize.width * ratio), Math.round(frameSize.height * ratio)];
    if (width !== this.pixi.width || height !== this.pixi.height) this.pixi.resize(width, height);
    this.world.position.set(0, height);
    this.world.scale.set(width / visibleSize.width, -height / visibleSize.height);
  }

  private runPasses(changed: readonly Node[]): void {
    const { gl, background } = this;
    gl.bindFramebuffer(gl.FRAMEBUFFER, null);
    gl.depthMask(true);
    gl.clearColor(background.r / 255, background.g / 255, background.b / 255, 1);
    gl.clear(gl.COLOR_BUFFER_BIT | gl.DEPTH_BUFFER_BIT);
    for (const pass of this.passes) pass.render(changed);
    this.pixi.resetState();
  }
}

/** What changes in a hidden or detached tree, such as a timer's label, needs no new picture. */
const isSeen = ({ activeInHierarchy, changes, parent }: Node): boolean =>
  activeInHierarchy || ((changes & Change.ACTIVE) !== 0 && parent?.activeInHierarchy === true);

function pixelRatio({ width, height }: Size): number {
  return Math.min(devicePixelRatio, HIGHEST_PIXEL_RATIO, Math.max(1, Math.sqrt(MOST_PIXELS / (width * height))));
}
