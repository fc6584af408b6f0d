import { Component } from '../core/Component';
import { engine } from '../core/Engine';
import type { Node } from '../core/Node';

/** A box that is stretched to the screen may miss its edge by a rounding error. */
const ROUNDING = 0.01;

/** Promises that its node's picture fills the node's box. While that hides the whole screen, nothing below is drawn. */
export class Opaque extends Component {
  static readonly shown = new Set<Opaque>();

  get fillsScreen(): boolean {
    for (let node: Node | undefined = this.node; node; node = node.parent) if (node.opacity < 255) return false;
    const { x, y, width, height } = this.node.worldBox;
    const screen = engine.view.visibleSize;
    return Math.max(x, y, screen.width - x - width, screen.height - y - height) < ROUNDING;
  }

  protected override onEnable(): void {
    Opaque.shown.add(this);
  }

  protected override onDisable(): void {
    Opaque.shown.delete(this);
  }
}
