import { Sprite } from '../2d/Sprite';
import { SpriteFrame } from '../assets/SpriteFrame';
import { engine } from '../core/Engine';
import { Node } from '../core/Node';
import type { SlotData } from './ArmatureData';

/** A place on a bone that shows one of its pictures, through a sprite node of its own. */
export class Slot {
  readonly sprite: Sprite;
  readonly followers: Slot[] = [];
  private index = 0;

  constructor(readonly data: SlotData) {
    this.sprite = new Node(data.name).addComponent(Sprite, { sizeMode: 'raw' });
    this.displayIndex = data.displayIndex ?? 0;
  }

  /** -1, or any other index without a picture, shows nothing. */
  get displayIndex(): number {
    return this.index;
  }
  set displayIndex(index: number) {
    this.index = index;
    this.sprite.spriteFrame = engine.assets.get(this.data.display[index], SpriteFrame);
    this.sprite.node.active = this.sprite.spriteFrame !== undefined;
    for (const follower of this.followers) follower.displayIndex = index;
  }
}
