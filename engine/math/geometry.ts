/** Anything with coordinates: a vector, a node or a literal. */
export interface Point {
  readonly x: number;
  readonly y: number;
  readonly z?: number;
}

export interface Size {
  readonly width: number;
  readonly height: number;
}

export interface Rect extends Size {
  /**
   * With `y`, the corner of the smallest coordinates; the rectangle extends from there.
   */
  readonly x: number;
  readonly y: number;
}

export interface Insets {
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
  readonly left: number;
}

/**
 * All four edges belong to the rectangle, so two that share an edge both contain its points.
 */
export const rectContains = (rect: Rect, { x, y }: Point): boolean =>
  x >= rect.x && x <= rect.x + rect.width && y >= rect.y && y <= rect.y + rect.height;

export function boundsOf(points: readonly Point[]): Rect {
  const xs = points.map(({ x }) => x);
  const ys = points.map(({ y }) => y);
  // Points (3, 5) and (1, 9) give x 1, y 5, width 2, height 4. An empty list gives infinite
  // values.
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}
