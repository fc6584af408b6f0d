import type { AbstractLeaderboardLineViewVO } from './AbstractLeaderboardLineViewVO';

/** A first page (the top three, then consecutive ranks) or a range of a ranking. */
export interface BaseLeaderboardViewVO<Line extends AbstractLeaderboardLineViewVO = AbstractLeaderboardLineViewVO> {
  lines: readonly Line[];
  /** Of the whole ranking. A table that comes whole has none. */
  size?: number;
}
