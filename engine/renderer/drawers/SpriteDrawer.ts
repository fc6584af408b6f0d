import type { Sprite } from '../../2d/Sprite';
import { FrameMesh } from '../FrameMesh';
import type { Drawer } from './Drawer';

export class SpriteDrawer implements Drawer {
  readonly view = new FrameMesh();

  constructor(private readonly sprite: Sprite) {}

  update(): void {
    const { sprite, view } = this;
    view.show(sprite.spriteFrame, sprite.node.box, sprite, sprite.material);
    view.setColor(sprite.node.color);
    view.blendMode = sprite.additive ? 'add' : 'normal';
  }

  destroy(): void {
    this.view.destroy();
  }
}
