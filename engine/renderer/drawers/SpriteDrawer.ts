import type { Sprite } from '../../2d/Sprite';
import type { FrameMesh } from '../FrameMesh';
import type { Drawer } from './Drawer';

/** Needs no view: it draws with the node's own mirror, so a node shows one sprite at most. */
export class SpriteDrawer implements Drawer {
  constructor(
    private readonly sprite: Sprite,
    private readonly mirror: FrameMesh,
  ) {}

  update(): void {
    const { sprite, mirror } = this;
    mirror.show(sprite.spriteFrame, sprite.node.box, sprite, sprite.material);
    mirror.setColor(sprite.node.color);
    mirror.setAdditive(sprite.additive);
  }

  destroy(): void {
    this.mirror.clear();
  }
}
