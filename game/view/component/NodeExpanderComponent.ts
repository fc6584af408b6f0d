import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { watchFields } from '#engine/core/watchFields';

export enum AlignmentTarget {
  BOTTOM = 1,
  TOP = 2,
  NONE = 3,
}

/** Stretches its node from a line near its parent's origin to the parent's top or bottom edge. */
export class NodeExpanderComponent extends Component {
  alignmentTarget = AlignmentTarget.NONE;
  /** The gap at the parent's edge. */
  alignmentOffset = 0;
  /** The gap at the parent's origin. */
  centerOffset = 0;

  static {
    watchFields(NodeExpanderComponent, ['alignmentTarget', 'alignmentOffset', 'centerOffset'], (expander) =>
      expander.updateAlignment(),
    );
  }

  updateAlignment(): void {
    const { node, alignmentTarget, alignmentOffset, centerOffset } = this;
    if (alignmentTarget === AlignmentTarget.NONE || !node.parent) return;
    const toTop = alignmentTarget === AlignmentTarget.TOP;
    const belowOrigin = node.parent.height * node.parent.anchorY;
    const room = toTop ? node.parent.height - belowOrigin : belowOrigin;
    const height = Math.max(room - alignmentOffset - centerOffset, 0);
    node.height = height;
    node.y = (toTop ? centerOffset : -centerOffset - height) + height * node.anchorY;
  }

  protected override start(): void {
    engine.events.on(EngineEvent.CANVAS_RESIZE, this.updateAlignment, this);
    this.updateAlignment();
  }

  protected override onDestroy(): void {
    engine.events.offOwner(this);
  }
}
