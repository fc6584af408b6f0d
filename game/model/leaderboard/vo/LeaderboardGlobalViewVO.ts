/*
 * The global ranking as shown, either its first page or a range.
 */
import type { BaseLeaderboardViewVO } from './BaseLeaderboardViewVO';
import type { LeaderboardGlobalLineViewVO } from './LeaderboardGlobalLineViewVO';

export type LeaderboardGlobalViewVO = BaseLeaderboardViewVO<LeaderboardGlobalLineViewVO>;
