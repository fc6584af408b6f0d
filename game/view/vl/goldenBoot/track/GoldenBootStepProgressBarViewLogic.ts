import type { Point } from '#engine/math/geometry';
import { clamp } from '#engine/math/scalar';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { glide } from './glide';

/** Between these heights on the bar, the marker stays clear of both badges. */
const Y_LOWER_BORDER = 30;
const Y_UPPER_BORDER = 140;

/** The bar from one milestone up to the next. */
export class GoldenBootStepProgressBarViewLogic extends ViewLogic {
  private readonly fill = this.viewData.require('Fill');
  private min = 0;
  private max: number | undefined;

  /** Without an end there is no bar. */
  setData(min: number, max: number | undefined, current: number): void {
    this.min = min;
    this.max = max;
    this.viewData.active = !!max;
    this.currentProgress = current;
  }

  set currentProgress(value: number) {
    this.fill.height = this.heightOf(value);
  }

  createUpdateTween(value: number): ViewAction {
    return glide(this.fill, { height: this.heightOf(value) });
  }

  /** None for a value that is not above the bar's foot. */
  getProgressWorldPosition(value: number): Point | undefined {
    const height = this.heightOf(value);
    return height > 0 ? this.viewData.toWorld({ x: 0, y: clamp(height, Y_LOWER_BORDER, Y_UPPER_BORDER) }) : undefined;
  }

  private heightOf(value: number): number {
    return this.max ? clamp((value - this.min) / (this.max - this.min), 0, 1) * this.viewData.height : 0;
  }
}
