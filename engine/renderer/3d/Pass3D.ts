import type { WebGLRenderer } from 'pixi.js';
import * as THREE from 'three';
import type { Figure3D } from '../../3d/Figure3D';
import { Scene3D, type Shot } from '../../3d/Scene3D';
import { Material } from '../../assets/Material';
import { Change } from '../../core/changes';
import { engine } from '../../core/Engine';
import type { Node } from '../../core/Node';
import type { Size } from '../../math/geometry';
import { clamp } from '../../math/scalar';
import { Transform } from '../../math/Transform';
import { FigureDrawer } from '../drawers/FigureDrawer';
import type { RenderPass } from '../PixiRenderer';
import { FigureTarget } from './FigureTarget';
import { SpacePainter } from './SpacePainter';

const LARGEST_FIGURE = 2048;
/** Longer shadows would be cut off by the edge of a figure's picture. */
const FIGURE_SHADOW_REACH = 0.22;

/** Draws the 3D scenes under the 2D layer, and the 3D figures into the pictures that the 2D layer shows. */
export class Pass3D implements RenderPass {
  private readonly three: THREE.WebGLRenderer;
  private readonly painter: SpacePainter;
  private readonly figures = new Map<FigureDrawer, FigureTarget>();

  constructor(private readonly pixi: WebGLRenderer) {
    // three.js fills its first textures here, and again when a lost context is back. It must not find the upload
    // settings of PixiJS then, nor PixiJS the state that it leaves.
    this.resetPixiAtEachStart();
    this.three = new THREE.WebGLRenderer({ canvas: pixi.canvas, context: pixi.gl });
    this.three.autoClear = false;
    this.painter = new SpacePainter(this.three);
    Material.events.on('changed', () => {
      for (const figure of this.figures.values()) figure.isStale = true;
    });
    pixi.canvas.addEventListener('webglcontextlost', () => this.dropFigures(() => true));
    this.resetPixiAtEachStart();
  }

  prepare(): boolean {
    this.painter.freeDetached();
    const drawers = shownFigures();
    // A hidden figure gives up its picture too, which takes megabytes.
    this.dropFigures((drawer) => !drawers.includes(drawer));
    return Scene3D.shots.length > 0 || drawers.length > 0;
  }

  render(changed: readonly Node[]): void {
    this.three.resetState();
    for (const drawer of shownFigures()) this.updateFigure(drawer, changed);
    this.three.setRenderTarget(null);
    this.three.setViewport(0, 0, this.pixi.width, this.pixi.height);
    for (const shot of Scene3D.shots) this.paintShot(shot);
    this.three.resetState();
  }

  /** Now and after each loss of the context, in the order in which all who listen for that were made. */
  private resetPixiAtEachStart(): void {
    this.pixi.resetState();
    this.pixi.canvas.addEventListener('webglcontextrestored', () => this.pixi.resetState());
  }

  private paintShot({ camera: { eye, fov, near, far }, scenes }: Shot): void {
    const { width, height } = engine.view.visibleSize;
    const subjects = scenes.map(({ node }) => ({
      root: node,
      transform: node.worldTransform,
      alpha: node.opacity / 255,
    }));
    this.painter.paint(subjects, { eye, fov, near, far, aspect: width / height });
  }

  private updateFigure(drawer: FigureDrawer, changed: readonly Node[]): void {
    const { node } = drawer.figure;
    const known = this.figures.get(drawer);
    if (known && changed.some((other) => showsIn(node, other))) known.isStale = true;
    if (node.width <= 0 || node.height <= 0) return;
    const size = this.pixelsOf(node);
    const fits = known?.size.width === size.width && known.size.height === size.height;
    const target = fits ? known : new FigureTarget(this.three, this.pixi, size);
    if (!fits) {
      this.figures.set(drawer, target);
      drawer.show(target.texture);
      known?.dispose();
    }
    if (target.isStale) this.paintFigure(drawer.figure, target);
  }

  private paintFigure({ node, eye, fov, distance }: Figure3D, target: FigureTarget): void {
    const lens = { eye, fov, aspect: node.width / node.height, near: distance / 10, far: distance * 10 };
    this.three.setRenderTarget(target.target);
    this.three.setClearColor(0, 0);
    this.three.clearColor();
    this.painter.paint([{ root: node, transform: Transform.IDENTITY, alpha: 1 }], lens, FIGURE_SHADOW_REACH);
    target.isStale = false;
  }

  /** The node's scale does not count, or a window that pops up would need a new texture for each frame. */
  private pixelsOf({ width, height }: Node): Size {
    const density = this.pixi.width / engine.view.visibleSize.width;
    const pixels = (units: number) => clamp(Math.round(units * density), 1, LARGEST_FIGURE);
    return { width: pixels(width), height: pixels(height) };
  }

  private dropFigures(isGone: (drawer: FigureDrawer) => boolean): void {
    for (const [drawer, target] of this.figures) {
      if (!isGone(drawer)) continue;
      drawer.show(undefined);
      target.dispose();
      this.figures.delete(drawer);
    }
  }
}

const shownFigures = () => [...FigureDrawer.all].filter(({ figure }) => figure.node.activeInHierarchy);

/** Moving or fading a figure's own node is the 2D layer's business. */
const showsIn = (figure: Node, changed: Node): boolean =>
  changed === figure ? (changed.changes & ~(Change.TRANSFORM | Change.OPACITY)) !== 0 : changed.isWithin(figure);
