/**
 * The timestamps between which the season runs, for the header.
 */
export interface GoldenBootHeaderVO {
  seasonStartTs: number;
  seasonEndTs: number;
}
