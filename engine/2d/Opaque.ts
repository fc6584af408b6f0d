import { Component } from '../core/Component';
import { engine } from '../core/Engine';
import type { Node } from '../core/Node';

/** Promises that its node's picture fills the node's box. While that hides the whole screen, nothing below is drawn. */
export class Opaque extends Component {
  static readonly shown = new Set<Opaque>();

  get fillsScreen(): boolean {
    for (let node: Node | undefined = this.node; node; node = node.parent) if (node.opacity < 255) return false;
    const { x, y, width, height } = this.node.worldBox;
    const screen = engine.view.visibleSize;
    return x <= 0 && y <= 0 && x + width >= screen.width && y + height >= screen.height;
  }

  protected override onEnable(): void {
    Opaque.shown.add(this);
  }

  protected override onDisable(): void {
    Opaque.shown.delete(this);
  }
}
