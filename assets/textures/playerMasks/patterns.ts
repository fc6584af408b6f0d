import { tag } from '#assets/drawing/svg';
import type { Rect } from '#engine/math/geometry';

// Green chooses the second colour and blue the third. Red, the first, stays on beneath them, or their edges would
// be dark.
export const [FIRST, SECOND, TRIM] = ['#ff0000', '#ffff00', '#ff00ff'];

export interface KitPattern {
  /** The shapes of the second colour on a shirt of 100 by 100, seen from the front. */
  readonly shapes: string;
  /** As seen from the front, the left one first. */
  readonly sleeves?: readonly [string, string];
}

const upright = (x: number, width: number) => `M${x} -10h${width}v120h${-width}z`;
const across = (y: number, height: number) => `M-10 ${y}h120v${height}h-120z`;

/** By uniform number, less one. */
export const KIT_PATTERNS: readonly KitPattern[] = [
  { shapes: '' },
  { shapes: [13, 43, 73].map((x) => upright(x, 14)).join('') },
  { shapes: [20, 46, 72].map((y) => across(y, 13)).join('') },
  { shapes: upright(50, 60), sleeves: [FIRST, SECOND] },
  { shapes: 'M110 -18L-10 88v28L110 10z' },
  { shapes: upright(35, 30) },
  { shapes: 'M-10 8L50 42L110 8v19L50 61L-10 27z' },
  { shapes: 'M-10 -10h60v62h-60zM50 52h60v60h-60z', sleeves: [SECOND, FIRST] },
  { shapes: across(28, 22) },
];

/** The pattern stretched over an area, and a little beyond it. */
export function shirt({ shapes }: KitPattern, { x, y, width, height }: Rect, fromBehind = false): string {
  const margin = 3;
  const box = { x: x - (width * margin) / 100, y: y - (height * margin) / 100 };
  const size = { width: width * (1 + margin / 50), height: height * (1 + margin / 50) };
  const viewBox = `${-margin} ${-margin} ${100 + 2 * margin} ${100 + 2 * margin}`;
  return tag(
    'svg',
    { ...box, ...size, viewBox, preserveAspectRatio: 'none' },
    tag('path', { d: upright(-10, 120), fill: FIRST }),
    tag('path', { d: shapes, fill: SECOND, transform: fromBehind ? 'matrix(-1 0 0 1 100 0)' : undefined }),
  );
}
