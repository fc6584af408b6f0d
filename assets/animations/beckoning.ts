import type { KeyData } from '#engine/animation/Track';

/** What waits to be picked stirs like this, one after another, and rests until the next round. */
export const BECKONING = { wrapMode: 'loop', duration: 2.4 } as const;

/** @param turn from 0 for the first to 1 for the last */
export function beckoning(turn: number, atRest: number, stirred: number): KeyData<number>[] {
  const start = turn * 0.6;
  return [
    [start, atRest],
    [start + 0.2, stirred, 'quadOut'],
    [start + 0.55, atRest, 'sineInOut'],
  ];
}
