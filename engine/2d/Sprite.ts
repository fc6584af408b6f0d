import { Material } from '../assets/Material';
import type { SpriteFrame } from '../assets/SpriteFrame';
import { Component } from '../core/Component';
import { watchFields } from '../core/watchFields';

type SpriteType = 'simple' | 'sliced' | 'tiled';
/** Where the node's size comes from: set by hand, the frame without its empty edges, or the whole frame. */
type SizeMode = 'custom' | 'trimmed' | 'raw';

/** Draws a picture over its node's box, tinted with the node's colour. */
export class Sprite extends Component {
  spriteFrame: SpriteFrame | undefined = undefined;
  type: SpriteType = 'simple';
  sizeMode: SizeMode = 'custom';
  /** On: the picture without its empty edges fills the box. Off: the edges keep their share of it. */
  trim = false;
  additive = false;
  material: Material = Material.SPRITE;

  static {
    watchFields(Sprite, ['type', 'trim', 'additive', 'material']);
    watchFields(Sprite, ['spriteFrame', 'sizeMode'], (sprite) => sprite.takeFrameSize());
  }

  private takeFrameSize(): void {
    this.redraw();
    if (!this.spriteFrame || this.sizeMode === 'custom') return;
    const { width, height } = this.sizeMode === 'raw' ? this.spriteFrame.size : this.spriteFrame.trimmed;
    this.node.setContentSize(width, height);
  }
}
