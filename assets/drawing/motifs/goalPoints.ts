/*
 * Sets a finished ball motif on fire by layering one flame outline twice, the second smaller and
 * brighter, with the ball and its shadow on top.
 */
import { at, embossed, fill, shadowed } from '../paint';
import { ORANGE, RED, type Tones } from './tones';

/**
 * Closed, because both copies are filled.
 */
const FLAME =
  'M-66 70Q-104 26 -72 -28Q-56 -54 -22 -70Q-30 -56 -26 -48Q4 -88 58 -94Q36 -78 36 -62Q64 -80 96 -82' +
  'Q74 -62 70 -30Q84 -34 94 -44Q92 0 62 28Q74 28 82 20Q66 70 24 86Q-30 104 -66 70Z';

/** A ball on fire. */
export const goalPoints = (ball: string, outer: Tones = RED, inner: Tones = ORANGE) =>
  embossed(4, fill(FLAME, [inner.base, outer.base])) +
  at({ x: -6, y: 8, scale: 0.82 }, fill(FLAME, [inner.shine, inner.light])) +
  at({ x: -16, y: 22, scale: 0.68 }, shadowed(3, ball));
