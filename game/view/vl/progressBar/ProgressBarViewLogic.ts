import { type NumbersOf, type TweenChain, tween } from '#engine/animation/TweenChain';
import type { Node } from '#engine/core/Node';
import { clamp } from '#engine/math/scalar';
import { ViewLogic } from '../core/ViewLogic';

export interface ProgressBarOptions {
  minValue?: number;
  /** Must be set, and differ from the minimum, before the first update. */
  maxValue?: number;
  /** The fill node clips its child "Sprite", a sliced picture. */
  slicedFill?: boolean;
  /** That picture never gets narrower than this, so its caps stay whole. */
  slicedMinWidth?: number;
}

/** Puts values on a node, at once or gradually. */
export type Mover = (node: Node, values: NumbersOf<Node>) => void;

/** A bar whose child "ProgressBarFill" takes its share of the bar's width. */
export class ProgressBarViewLogic<Options extends ProgressBarOptions = ProgressBarOptions> extends ViewLogic {
  /** Milliseconds. */
  static readonly TIME_ANIMATION = 200;

  readonly maskNode = this.viewData.require('ProgressBarFill');
  protected progress = 0;
  protected fillWidth = 0;
  private _value: number | undefined;
  private readonly tweens: TweenChain<Node>[] = [];

  constructor(
    node: Node,
    readonly options = {} as Options,
  ) {
    super(node);
  }

  get value(): number | undefined {
    return this._value;
  }

  /** Like `setMinimum`, it shows from the next update on. */
  setMaximum(max: number): void {
    this.options.maxValue = max;
  }

  setMinimum(min: number): void {
    this.options.minValue = min;
  }

  updateValue(value: number): void {
    this.update(value, Object.assign);
  }

  updateValueAnimated(value: number): void {
    const seconds = ProgressBarViewLogic.TIME_ANIMATION / 1000;
    this.update(value, (node, values) => this.tweens.push(tween(node).to(seconds, values).start()));
  }

  protected show(move: Mover): void {
    const { slicedFill, slicedMinWidth = 0 } = this.options;
    move(this.maskNode, { width: this.fillWidth });
    if (slicedFill) move(this.maskNode.require('Sprite'), { width: Math.max(slicedMinWidth, this.fillWidth) });
  }

  private update(value: number, move: Mover): void {
    const { minValue = 0, maxValue = minValue } = this.options;
    this._value = value;
    this.progress = clamp((value - minValue) / (maxValue - minValue), 0, 1) || 0;
    this.fillWidth = this.viewData.width * this.progress;
    // A tween toward an older value must not have the last word.
    for (const running of this.tweens.splice(0)) running.stop();
    this.show(move);
  }
}
