/**
 * Sizes of the distance bar, which is split into equal zones.
 */
export const BAR = { width: 900, height: 76 } as const;
export const ZONE_COUNT = 3;
export const ZONE_WIDTH = BAR.width / ZONE_COUNT;
