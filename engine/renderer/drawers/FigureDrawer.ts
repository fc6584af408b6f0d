import { Sprite, Texture } from 'pixi.js';
import type { Figure3D } from '../../3d/Figure3D';
import type { Drawer } from './Drawer';

/** The place of a 3D figure among the 2D nodes. The 3D pass, which is loaded later, gives it its texture. */
export class FigureDrawer implements Drawer {
  static readonly all = new Set<FigureDrawer>();
  readonly view = new Sprite();

  constructor(readonly figure: Figure3D) {
    FigureDrawer.all.add(this);
  }

  update(): void {
    const { box, color } = this.figure.node;
    this.view.position.set(box.x, box.y);
    this.view.setSize(box.width, box.height);
    this.view.tint = color.rgb;
  }

  blank(): void {
    if (!this.view.destroyed) this.view.texture = Texture.EMPTY;
  }

  destroy(): void {
    FigureDrawer.all.delete(this);
    this.view.destroy();
  }
}
