/*
 * Greys a sprite by swapping its material, either through a plain function for callers that hold
 * just a node or through a component that remembers the state.
 */
import { Sprite } from '#engine/2d/Sprite';
import { Material } from '#engine/assets/Material';
import { Component } from '#engine/core/Component';
import type { Node } from '#engine/core/Node';

export function setSpriteGray(node: Node, isGray: boolean): void {
  const sprite = node.getComponent(Sprite);
  // A node without a sprite is left as it is.
  if (sprite) sprite.material = isGray ? Material.GRAY_SPRITE : Material.SPRITE;
}

/** Switches its node's sprite between colour and grey. */
export class GraySpriteComponent extends Component {
  private _isGray = false;

  get isGray(): boolean {
    return this._isGray;
  }
  set isGray(value: boolean) {
    this._isGray = value;
    setSpriteGray(this.node, value);
  }
}
