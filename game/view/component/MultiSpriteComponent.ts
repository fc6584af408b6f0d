import { Sprite } from '#engine/2d/Sprite';
import type { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Component } from '#engine/core/Component';

/** Shows one of its pictures in its node's sprite. */
export class MultiSpriteComponent extends Component {
  sprites: readonly (SpriteFrame | undefined)[] = [];

  private _selectedSprite = 0;

  /** Clamped when read, so that a prefab may give it before the list. An index that the data lacks is 0. */
  get selectedSprite(): number {
    return Math.max(Math.min(this._selectedSprite || 0, this.sprites.length - 1), 0);
  }
  set selectedSprite(index: number) {
    this._selectedSprite = index;
    this.show();
  }

  protected override onLoad(): void {
    this.show();
  }

  private show(): void {
    if (this.sprites.length > 0) this.node.requireComponent(Sprite).spriteFrame = this.sprites[this.selectedSprite];
  }
}
