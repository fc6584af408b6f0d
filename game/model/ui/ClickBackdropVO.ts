import type { Rect } from '#engine/math/geometry';

/** What a touch outside an open panel sends. */
export class ClickBackdropVO {
  constructor(
    readonly notification?: string,
    readonly body?: unknown,
    /** World rectangles in which a touch counts as inside. */
    readonly exceptedZones: readonly Rect[] = [],
  ) {}
}
