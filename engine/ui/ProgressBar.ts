import type { Sprite } from '../2d/Sprite';
import { Component } from '../core/Component';
import { NodeEventType } from '../core/events';
import { watchFields } from '../core/watchFields';
import { clamp } from '../math/scalar';

/** Shows a share from 0 to 1: as the fill range of a filled sprite, or as the width of any other. */
export class ProgressBar extends Component {
  progress = 0;
  barSprite: Sprite | undefined = undefined;
  /** The bar's width when full; 0 for the width of this node. */
  totalLength = 0;

  static {
    watchFields(ProgressBar, ['progress', 'totalLength', 'barSprite'], (bar) => {
      if (bar.enabledInHierarchy) bar.show();
    });
  }

  protected override onEnable(): void {
    this.node.on(NodeEventType.SIZE_CHANGED, this.show, this);
    this.show();
  }

  protected override onDisable(): void {
    this.node.offOwner(this);
  }

  private show(): void {
    const { barSprite } = this;
    const share = clamp(this.progress || 0, 0, 1);
    if (barSprite?.type === 'filled') barSprite.fillRange = share;
    else if (barSprite) barSprite.node.width = (this.totalLength || this.node.width) * share;
  }
}
