import { CLEAR, WebGLRenderer } from 'pixi.js';
import { Material } from '../assets/Material';
import { engine } from '../core/Engine';
import type { Renderer } from '../core/Host';
import type { Node } from '../core/Node';
import type { Color } from '../math/Color';
import type { Size } from '../math/geometry';
import { TextDrawer } from './drawers/TextDrawer';
import { NoWebGLError } from './NoWebGLError';
import { Sight } from './Sight';
import { TreeMirror } from './TreeMirror';
import { WorldLayer } from './WorldLayer';

/** About 1440 by 2560: beyond that, more pixels cost battery and show nothing new. */
const MOST_PIXELS = 3_700_000;
const HIGHEST_PIXEL_RATIO = 3;

/** Draws on the shared context, under the 2D layer. It finds the buffers cleared and may leave any state behind. */
export interface RenderPass {
  /** Before every picture: whether it has anything to draw. Putting the state right after it is costly. */
  prepare(): boolean;
  render(changed: readonly Node[]): void;
}

/** Draws the running nodes on a canvas, with PixiJS. */
export class PixiRenderer implements Renderer {
  readonly passes: RenderPass[] = [];
  /** Pictures drawn since boot. */
  pictureCount = 0;
  private readonly world = new WorldLayer();
  private readonly mirror = new TreeMirror();
  private readonly sight = new Sight();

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
    if (!this.sight.notices(changed) || this.gl.isContextLost()) return;
    this.mirror.leaveOut(this.sight.covered);
    this.fitScreen();
    const passes = this.passes.filter((pass) => pass.prepare());
    const hasPasses = passes.length > 0;
    if (hasPasses) this.runPasses(passes, changed);
    this.world.placeChildren();
    TextDrawer.paintDue(this.world.scale.x);
    this.pixi.render({ container: this.world, clear: hasPasses ? CLEAR.DEPTH | CLEAR.STENCIL : CLEAR.ALL });
    this.pictureCount++;
  }

  async load3D(): Promise<void> {
    const { Pass3D } = await import('./3d/Pass3D');
    let pass: RenderPass | undefined;
    this.passes.push({
      prepare: () => {
        // Made only now, when the context is sure to be there.
        pass ??= new Pass3D(this.pixi);
        return pass.prepare();
      },
      render: (changed) => pass?.render(changed),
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

  private runPasses(passes: readonly RenderPass[], changed: readonly Node[]): void {
    const { gl, background } = this;
    gl.bindFramebuffer(gl.FRAMEBUFFER, null);
    gl.depthMask(true);
    gl.clearColor(background.r / 255, background.g / 255, background.b / 255, 1);
    gl.clear(gl.COLOR_BUFFER_BIT | gl.DEPTH_BUFFER_BIT);
    for (const pass of passes) pass.render(changed);
    this.pixi.resetState();
  }
}

function pixelRatio({ width, height }: Size): number {
  return Math.min(devicePixelRatio, HIGHEST_PIXEL_RATIO, Math.max(1, Math.sqrt(MOST_PIXELS / (width * height))));
}
