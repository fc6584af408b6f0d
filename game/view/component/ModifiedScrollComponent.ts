import { engine } from '#engine/core/Engine';
import type { Point } from '#engine/math/geometry';
import { clamp } from '#engine/math/scalar';
import { ScrollView } from '#engine/ui/ScrollView';
import type { Range } from '#engine/ui/scrollPhysics';

export enum LayoutAnchor {
  BOTTOM = 1,
  TOP = 2,
}

const WINDOWS_FIREFOX_WHEEL_FACTOR = -0.1 / 3;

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
      : clamp(this.content.y, inside.min, inside.max);
  }

  protected override wheelDistance(amount: number): Point {
    const { os, userAgent } = engine.host.device;
    const isWindowsFirefox = os === 'windows' && /firefox/i.test(userAgent);
    const distance = amount * (isWindowsFirefox ? WINDOWS_FIREFOX_WHEEL_FACTOR : -this.scrollWheelSensitivity);
    return this.vertical ? { x: 0, y: distance } : { x: distance, y: 0 };
  }
}
