import { Sprite } from '../2d/Sprite';
import { SpriteFrame } from '../assets/SpriteFrame';
import { Component } from '../core/Component';
import { engine } from '../core/Engine';
import type { Node } from '../core/Node';

/** Fetches the picture for its node's sprite when the node is first shown. */
export class LaterPicture extends Component {
  path = '';

  protected override onLoad(): void {
    fetchPicture(this.node, this.path);
  }
}

/** The sprite shows it as it arrives, unless it has been given another meanwhile. */
export function fetchPicture(node: Node | undefined, path: string): void {
  engine.assets.load(path, SpriteFrame, (error, frame) => {
    const sprite = node?.getComponent(Sprite);
    if (error) console.error(error);
    else if (sprite?.isValid) sprite.spriteFrame ??= frame;
  });
}
