/** The time of a frame, at 60 a second. */
export const frame = (count: number): number => count / 60;
