import { Easing } from '@tweenjs/tween.js';
import { clamp } from '#engine/math/scalar';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, tweenTo } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

const FILL_DURATION = 400;

/** A ball that fills from below, with a glow on the line up to which it is full. */
export class UpperUIBallProgressBarViewLogic extends ViewLogic {
  private readonly mask = this.viewData.require('Mask');
  private readonly glow = this.viewData.require('GlowContainer/Glow');
  private readonly fullHeight = this.mask.height;
  private value = 0;
  private max = 0;
  private filling: ViewAction | undefined;

  get currentValue(): number {
    return this.value;
  }

  get maxValue(): number {
    return this.max;
  }

  setData(value: number, max: number, animated = false): void {
    this.value = value;
    this.max = max;
    const fraction = max > 0 ? clamp(value / max, 0, 1) : 0;
    const height = fraction * this.fullHeight;
    // The ball is widest at half its height, and the glow with it.
    const breadth = Math.sin(fraction * Math.PI);
    const glow = { y: height, scale: breadth, opacity: 255 * (breadth ** 2 / 2 + 0.5) };
    this.filling?.stop();
    if (animated) {
      const ease = Easing.Quadratic.InOut;
      this.filling = atOnce(
        tweenTo(this.mask, { height }, FILL_DURATION, ease),
        tweenTo(this.glow, glow, FILL_DURATION, ease),
      );
      this.filling.play();
    } else {
      this.mask.height = height;
      Object.assign(this.glow, glow);
    }
  }
}
