import type { SpriteFrame } from '../assets/SpriteFrame';
import { Component } from '../core/Component';
import { watchFields } from '../core/watchFields';

type MaskType = 'rect' | 'ellipse' | 'image';

/** Shows its node's children only inside a shape over the node's box. Outside the box they take no touches. */
export class Mask extends Component {
  type: MaskType = 'rect';
  /** The shape of an image mask; the node takes its size. */
  spriteFrame: SpriteFrame | undefined = undefined;

  static {
    watchFields(Mask, ['type']);
    watchFields(Mask, ['spriteFrame'], (mask) => mask.takeFrameSize());
  }

  private takeFrameSize(): void {
    this.redraw();
    if (this.spriteFrame) this.node.setContentSize(this.spriteFrame.size.width, this.spriteFrame.size.height);
  }
}
