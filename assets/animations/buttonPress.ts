import type { BezierCurve } from '#engine/animation/easing';

/** Starts fast and settles. */
export const SNAP: BezierCurve = [0.05, 0.33, 0.45, 0.98];
