import type { Texture } from 'pixi.js';
import type { Figure3D } from '../../3d/Figure3D';
import { FrameMesh } from '../FrameMesh';
import type { Drawer } from './Drawer';

/** The place of a 3D figure among the 2D nodes. The 3D pass, which is loaded later, gives it its texture. */
export class FigureDrawer implements Drawer {
  static readonly all = new Set<FigureDrawer>();
  readonly view = new FrameMesh();
  private texture: Texture | undefined;

  constructor(readonly figure: Figure3D) {
    FigureDrawer.all.add(this);
  }

  update(): void {
    const { box, color } = this.figure.node;
    if (this.texture) this.view.showTexture(this.texture, box);
    else this.view.clear();
    this.view.tint = color.rgb;
  }

  show(texture: Texture | undefined): void {
    this.texture = texture;
    if (!this.view.destroyed) this.update();
  }

  destroy(): void {
    FigureDrawer.all.delete(this);
    this.view.destroy();
  }
}
