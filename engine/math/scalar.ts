/**
 * Number helpers; `lerp` accepts `t` outside 0 to 1 and then extrapolates.
 */
export const DEGREES_TO_RADIANS = Math.PI / 180;

export const clamp = (value: number, min: number, max: number): number => Math.min(Math.max(value, min), max);

export const lerp = (from: number, to: number, t: number): number => from + (to - from) * t;
