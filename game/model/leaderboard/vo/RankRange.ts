/** Both ranks are included. */
export type RankRange = [from: number, to: number];
