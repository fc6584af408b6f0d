import type { Point, Size } from '../math/geometry';
import { Vec3 } from '../math/Vec3';

interface Fit {
  readonly designSize: Size;
  readonly fitWidth: boolean;
  readonly fitHeight: boolean;
}

/** How design units, in which every node is measured, map to the pixels of the device's frame. */
export class View {
  private fit: Fit;

  constructor(
    private _frameSize: Size,
    private readonly onResize: () => void,
  ) {
    this.fit = { designSize: _frameSize, fitWidth: true, fitHeight: true };
  }

  /** In CSS pixels. */
  get frameSize(): Size {
    return this._frameSize;
  }

  get designSize(): Size {
    return this.fit.designSize;
  }

  /** Frame pixels per design unit. With both fits (or neither) the whole design is shown. */
  get scale(): number {
    const { designSize, fitWidth, fitHeight } = this.fit;
    const byWidth = this._frameSize.width / designSize.width;
    const byHeight = this._frameSize.height / designSize.height;
    if (fitWidth === fitHeight) return Math.min(byWidth, byHeight);
    return fitWidth ? byWidth : byHeight;
  }

  /** The whole frame, in design units. */
  get visibleSize(): Size {
    const { scale } = this;
    return { width: this._frameSize.width / scale, height: this._frameSize.height / scale };
  }

  /** The part of the frame that a canvas takes, centred in it. */
  get canvasSize(): Size {
    return this.fit.fitWidth === this.fit.fitHeight ? this.designSize : this.visibleSize;
  }

  setFrameSize({ width, height }: Size): void {
    // A minimised window may report no size at all; the last real one stays.
    if (width <= 0 || height <= 0 || (width === this._frameSize.width && height === this._frameSize.height)) return;
    this._frameSize = { width, height };
    this.onResize();
  }

  setFit(fit: Fit): void {
    const measure = () => JSON.stringify([this.scale, this.canvasSize, this.designSize]);
    const before = measure();
    this.fit = fit;
    if (measure() !== before) this.onResize();
  }

  /** From frame pixels, whose y grows downward from the top, to world space. */
  frameToWorld({ x, y }: Point): Vec3 {
    return new Vec3(x, this._frameSize.height - y).scale(1 / this.scale);
  }

  worldToFrame({ x, y }: Point): Vec3 {
    return new Vec3(x * this.scale, this._frameSize.height - y * this.scale);
  }
}
