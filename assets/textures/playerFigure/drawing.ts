/*
 * Holds the canvas size, the fixed colours and the small SVG helpers for a figure drawn in
 * absolute coordinates.
 */
import { tag } from '#tools/art/svg';

export const [WIDTH, HEIGHT] = [300, 640];
export const [SKIN, SKIN_SHADE, INK] = ['#f0b48a', '#d8956b', '#1b2140'];

export const path = (d: string, fill: string): string => tag('path', { d, fill });

export const line = (d: string, stroke: string, strokeWidth: number): string =>
  tag('path', { d, stroke, strokeWidth, fill: 'none', strokeLinecap: 'round' });

/** The same on the other side of the figure. */
export const opposite = (...parts: string[]): string =>
  tag('g', { transform: `matrix(-1 0 0 1 ${WIDTH} 0)` }, ...parts);

/**
 * Draws the parts as given and again with x turned into 300 - x, so something at 104 also appears
 * at 196.
 */
export const pair = (...parts: string[]): string => parts.join('') + opposite(...parts);
