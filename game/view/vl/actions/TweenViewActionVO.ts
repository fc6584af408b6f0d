import { Easing, Interpolation } from '@tweenjs/tween.js';
import type { EasingFunction } from '#engine/animation/easing';

/** An end value for some numeric properties. A list is a path that begins at the start value. */
export type TweenValues = Readonly<Record<string, number | readonly number[]>>;

export class TweenViewActionVO {
  constructor(
    readonly target: object,
    readonly to: TweenValues,
    /** Milliseconds. */
    readonly duration = 1000,
    readonly easing: EasingFunction = Easing.Linear.None,
    /** Not applied, and neither is `yoyo`: every tween runs once, forward. */
    readonly repeat = 1,
    readonly yoyo = false,
    readonly interpolation = Interpolation.Linear,
    /** Called after every update with the eased progress, and the target as `this`. */
    readonly onUpdateCallback?: (progress: number) => void,
  ) {}
}
