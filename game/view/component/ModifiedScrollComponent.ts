import type { Point } from '#engine/math/geometry';
import { ScrollView } from '#engine/ui/ScrollView';
import type { Range } from '#engine/ui/scrollPhysics';

export enum LayoutAnchor {
  BOTTOM = 1,
  TOP = 2,
}

/** The game's lists: they coast further and spring back sooner, and a short one need not hang from the top. */
export class ModifiedScrollComponent extends ScrollView {
  override brake = 0.4;
  override bounceDuration = 0.23;
  /** TOP lifts content that is lower than the view to the view's top; BOTTOM leaves it where its anchor holds it. */
  layoutAnchor = LayoutAnchor.BOTTOM;
  scrollWheelSensitivity = 1;

  protected override restingY(inside: Range): number {
    return this.layoutAnchor === LayoutAnchor.TOP
      ? super.restingY(inside)
      : inside.min + (inside.max - inside.min) * this.content.anchorY;
  }

  protected override wheelDistance(amount: number): Point {
    const distance = -amount * this.scrollWheelSensitivity;
    return this.vertical ? { x: 0, y: distance } : { x: distance, y: 0 };
  }
}
