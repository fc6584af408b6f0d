/*
 * Turns an ease, given as a name, four control points or a function, into one function from
 * progress to eased value. Control points are solved numerically, anew for each progress asked
 * for.
 */
import { Easing } from '@tweenjs/tween.js';

export type EasingFunction = (progress: number) => number;
/** The control points of a CSS timing function. */
export type BezierCurve = readonly [x1: number, y1: number, x2: number, y2: number];

export const EASINGS = {
  linear: Easing.Linear.None,
  /** Holds the old value, and jumps at the end. */
  step: (progress: number) => (progress < 1 ? 0 : 1),
  sineIn: Easing.Sinusoidal.In,
  sineOut: Easing.Sinusoidal.Out,
  sineInOut: Easing.Sinusoidal.InOut,
  quadIn: Easing.Quadratic.In,
  quadOut: Easing.Quadratic.Out,
  quadInOut: Easing.Quadratic.InOut,
  cubicIn: Easing.Cubic.In,
  cubicOut: Easing.Cubic.Out,
  cubicInOut: Easing.Cubic.InOut,
  quintOut: Easing.Quintic.Out,
  backIn: Easing.Back.In,
  backOut: Easing.Back.Out,
  /** Starts fast and comes gently to rest. */
  settle: (progress: number): number => cubicBezier([0.05, 0.33, 0.45, 0.98], progress),
} satisfies Record<string, EasingFunction>;

export type Ease = keyof typeof EASINGS | BezierCurve | EasingFunction;

/**
 * Each step halves the interval, so 30 leave a width of about 1e-9.
 */
const BISECTIONS = 30;

/**
 * One coordinate at t. The end points are 0 and 1, so the first has no term and the last is just t
 * ** 3.
 */
const bezier = (first: number, second: number, t: number): number =>
  3 * (1 - t) ** 2 * t * first + 3 * (1 - t) * t ** 2 * second + t ** 3;

/**
 * Finds the t whose x is the progress, then gives y there. The search needs x to rise with t, as
 * it does while x1 and x2 lie within 0 to 1.
 */
export function cubicBezier([x1, y1, x2, y2]: BezierCurve, progress: number): number {
  if (progress <= 0) return 0;
  if (progress >= 1) return 1;
  let [low, high] = [0, 1];
  for (let step = 0; step < BISECTIONS; step++) {
    const middle = (low + high) / 2;
    if (bezier(x1, x2, middle) < progress) low = middle;
    else high = middle;
  }
  return bezier(y1, y2, (low + high) / 2);
}

export function easingOf(ease: Ease = 'linear'): EasingFunction {
  if (typeof ease === 'string') return EASINGS[ease];
  return typeof ease === 'function' ? ease : (progress) => cubicBezier(ease, progress);
}
