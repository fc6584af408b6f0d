import { type BezierCurve, cubicBezier } from '#engine/animation/easing';
import { clamp, lerp } from '#engine/math/scalar';

export class MathUtils {
  /** When the bounds cross, the lower one wins. */
  static clamp(value: number, min = 0, max = 1): number {
    return clamp(value, min, Math.max(min, max));
  }

  static lerp(from: number, to: number, t: number): number {
    return lerp(from, to, t);
  }

  /** Both bounds are included. */
  static isInRange(value: number, range: readonly number[] | null | undefined): boolean {
    return range ? range[0] <= value && value <= range[1] : false;
  }

  static isAngleInRange(angle: number, center: number, tolerance: number): boolean {
    return MathUtils.isInRange(angle, [center - tolerance, center + tolerance]);
  }

  /** Whether the angle lies, by the shortest turn, within so many degrees of the centre or of its opposite. */
  static validateAngleVisibility(angle: number, center: number, tolerance: number): boolean {
    const turn = Math.abs(angle - center) % 180;
    return Math.min(turn, 180 - turn) <= tolerance;
  }

  /** As a CSS timing function. */
  static evaluateCubicBezier(t: number, curve: BezierCurve): number {
    return cubicBezier(curve, t);
  }

  static isInteger(value: number | null | undefined): boolean {
    return Number.isInteger(value);
  }

  /** With a factor of 10: whether it has at most one decimal. */
  static isIntegerAfterDecimal(value: number | null | undefined, factor: number): boolean {
    return typeof value === 'number' && Number.isInteger(value * factor);
  }

  static evaluateLinearFunction(x: number, slope: number, offset: number): number {
    return slope * x + offset;
  }

  /** A factor of 10 keeps one decimal. Halves go up, also below zero. */
  static roundTo(value: number, factor: number): number {
    return Math.round(value * factor) / factor;
  }
}
